// Cuts one picture out of the sheets and packs it small, as long as nobody can see a difference.
import { renderAsync } from '@resvg/resvg-js';
import sharp from 'sharp';

/**
 * How finely a picture is cut, in pixels a stage unit, by the stage units that it covers: a face is looked at closely,
 * a whole wall is not.
 */
const FINENESS = [
  [200_000, 1.75],
  [30_000, 1.9],
  [10_000, 2.25],
  [0, 3],
];

/**
 * Pixels a unit for a picture; `scale` is its largest on the stage, and where it is unknown, the sheet's resolution is
 * meant for 3 pixels there.
 */
export function densityOf({ density }, [, , width, height], scale = density / 3) {
  const area = width * height * scale ** 2;
  return Math.min(density, scale * FINENESS.find(([least]) => area >= least)[1]);
}

/** The picture as a file: JPEG for what has no transparent spot, or else the smaller PNG of those that look the same. */
export async function cut(svg, width, jpeg) {
  const png = (await renderAsync(svg, { fitTo: { mode: 'width', value: width }, font: { loadSystemFonts: false } })).asPng();
  if (jpeg) return sharp(png).flatten().jpeg({ quality: 93, mozjpeg: true, chromaSubsampling: '4:4:4' }).toBuffer();
  const few = await sharp(png).png({ palette: true, effort: 8, dither: 1, compressionLevel: 9 }).toBuffer();
  return (await looksSame(png, few)) ? few : sharp(png).png({ compressionLevel: 9, adaptiveFiltering: true }).toBuffer();
}

/** How far the pixels of a picture may be off on average, in steps of 255. Soft light on a wall shows every step, a small thing none. */
const bearable = (pixels) => (pixels > 200_000 ? 0.8 : 3);

/** Whether a picture keeps its soft gradients. */
async function looksSame(png, few) {
  const [a, b] = await Promise.all([png, few].map((file) => sharp(file).ensureAlpha().raw().toBuffer()));
  let error = 0;
  let seen = 0;
  for (let i = 0; i < a.length; i += 4) {
    if (!a[i + 3] && !b[i + 3]) continue;
    seen++;
    for (let c = i; c < i + 3; c++) error += ((a[c] * a[i + 3] - b[c] * b[i + 3]) / 255) ** 2;
  }
  return Math.sqrt(error / seen / 3) < bearable(a.length / 4);
}
