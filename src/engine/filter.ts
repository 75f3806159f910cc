// Colour filters, worked out once on a cached picture.
import type { Context } from './leaf';
import type { Filter } from './symbol';

/** Three rows (red, green, blue) of weights for red, green and blue, and an offset. */
type ColourMatrix = readonly (readonly [number, number, number, number])[];

export function filter(context: Context, filters: readonly Filter[]): void {
  const { width, height } = context.canvas;
  const image = context.getImageData(0, 0, width, height);
  const { data } = image;
  for (const one of filters) {
    const rows = 'multiply' in one ? scaling(one.multiply, one.add ?? [0, 0, 0, 0]) : adjustment(one);
    const [fade, lift] = 'multiply' in one ? [one.multiply[3], one.add?.[3] ?? 0] : [1, 0];
    for (let i = 0; i < data.length; i += 4) {
      if (!data[i + 3]) continue;
      const [r, g, b] = [data[i]!, data[i + 1]!, data[i + 2]!];
      rows.forEach((row, channel) => {
        data[i + channel] = row[0] * r + row[1] * g + row[2] * b + row[3];
      });
      data[i + 3] = data[i + 3]! * fade + lift;
    }
  }
  context.putImageData(image, 0, 0);
}

const scaling = (by: readonly number[], add: readonly number[]): ColourMatrix => [
  [by[0]!, 0, 0, add[0]!],
  [0, by[1]!, 0, add[1]!],
  [0, 0, by[2]!, add[2]!],
];

type Adjustment = Extract<Filter, { hue: number }>;

function adjustment({ brightness, contrast, saturation, hue }: Adjustment): ColourMatrix {
  const gain = 1 + contrast / 100;
  const offset = brightness + 127 * (1 - gain);
  const saturate = 1 + (saturation > 0 ? 3 * saturation : saturation) / 100;
  const cos = Math.cos((hue * Math.PI) / 180);
  const sin = Math.sin((hue * Math.PI) / 180);
  // Rotation about the grey axis, by the share of each colour in the brightness that the eye sees.
  const [lr, lg, lb] = [0.213, 0.715, 0.072];
  const turn = [
    [lr + cos * (1 - lr) - sin * lr, lg - cos * lg - sin * lg, lb - cos * lb + sin * (1 - lb)],
    [lr - cos * lr + sin * 0.143, lg + cos * (1 - lg) + sin * 0.14, lb - cos * lb - sin * 0.283],
    [lr - cos * lr - sin * (1 - lr), lg - cos * lg + sin * lg, lb + cos * (1 - lb) + sin * lb],
  ];
  return turn.map((row) => {
    const grey = [lr, lg, lb].map((share) => share * (1 - saturate));
    const mixed = row.map((weight, i) => gain * (weight * saturate + grey[i]!));
    return [mixed[0]!, mixed[1]!, mixed[2]!, offset] as const;
  });
}
