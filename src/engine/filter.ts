// Colour filters, worked out once on a cached picture.
import type { Context } from './leaf';
import type { Filter } from './symbol';

/** Weights for red, green and blue, and an offset. */
type Row = readonly [number, number, number, number];
type ColourMatrix = readonly [red: Row, green: Row, blue: Row];

/**
 * Filters run one after another on the same pixels. The array rounds and clamps what is stored to
 * 0 to 255, so each filter starts from the clamped result of the one before, and their order
 * matters. The canvas needs a width and height above zero, or getImageData throws.
 */
export function filter(context: Context, filters: readonly Filter[]): void {
  const { width, height } = context.canvas;
  const image = context.getImageData(0, 0, width, height);
  const { data } = image;
  for (const one of filters) {
    const [red, green, blue] = 'multiply' in one ? scaling(one.multiply, one.add ?? [0, 0, 0, 0]) : adjustment(one);
    // An adjustment leaves alpha as it is: times 1, plus 0.
    const [fade, lift] = 'multiply' in one ? [one.multiply[3], one.add?.[3] ?? 0] : [1, 0];
    for (let i = 0; i < data.length; i += 4) {
      // Fully transparent pixels stay so, even where a filter adds to alpha.
      if (!data[i + 3]) continue;
      // All three are read before any is written, as each result mixes them all.
      const r = data[i]!;
      const g = data[i + 1]!;
      const b = data[i + 2]!;
      data[i] = red[0] * r + red[1] * g + red[2] * b + red[3];
      data[i + 1] = green[0] * r + green[1] * g + green[2] * b + green[3];
      data[i + 2] = blue[0] * r + blue[1] * g + blue[2] * b + blue[3];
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
  // Keeps middle grey in place: contrast 50 gives a gain of 1.5 and an offset of -63.5, so 127
  // stays 127 before brightness is added.
  const offset = brightness + 127 * (1 - gain);
  // Raising counts threefold: 50 gives 2.5, while -50 gives 0.5 and -100 gives 0, which is plain
  // grey.
  const saturate = 1 + (saturation > 0 ? 3 * saturation : saturation) / 100;
  const cos = Math.cos((hue * Math.PI) / 180);
  const sin = Math.sin((hue * Math.PI) / 180);
  // Rotation about the grey axis, by the share of each colour in the brightness that the eye sees.
  const [lr, lg, lb] = [0.213, 0.715, 0.072];
  // Each row adds up to 1, so greys keep their value at any hue; at hue 0 this is the identity.
  const turned = [
    [lr + cos * (1 - lr) - sin * lr, lg - cos * lg - sin * lg, lb - cos * lb + sin * (1 - lb)],
    [lr - cos * lr + sin * 0.143, lg + cos * (1 - lg) + sin * 0.14, lb - cos * lb - sin * 0.283],
    [lr - cos * lr - sin * (1 - lr), lg - cos * lg + sin * lg, lb + cos * (1 - lb) + sin * lb],
  ];
  const grey = [lr, lg, lb].map((share) => share * (1 - saturate));
  const row = (weights: readonly number[]): Row => {
    const mixed = weights.map((weight, i) => gain * (weight * saturate + grey[i]!));
    return [mixed[0]!, mixed[1]!, mixed[2]!, offset];
  };
  return [row(turned[0]!), row(turned[1]!), row(turned[2]!)];
}
