// For shapes that are easier to write down than to draw: path data of smooth curves, for a `d` attribute in a sheet.
// A heart: smooth(symmetric('0,-20! 12,-28 24,-16 14,6 0,22!'))

const round = (v) => String(Math.round(v * 10) / 10 + 0);

/**
 * A smooth closed curve through points: smooth('0,-30 20,0! 0,30 -20,0!').
 * A point with "!" is a corner. `open` leaves the curve open, `pull` sets how full its arcs are.
 */
export function smooth(points, { open = false, pull = 0.36 } = {}) {
  const list = points
    .trim()
    .split(/\s+/)
    .map((text) => {
      const [x, y] = text.replace('!', '').split(',').map(Number);
      return { x, y, corner: text.endsWith('!') };
    });
  const at = (i) => (open ? list[Math.max(0, Math.min(list.length - 1, i))] : list[(i + list.length) % list.length]);
  const unit = (x, y) => {
    const l = Math.hypot(x, y) || 1e-6;
    return [x / l, y / l];
  };
  const tangent = (i) => {
    // the nearer neighbour counts more, as on a circle
    const a = at(i - 1),
      p = at(i),
      b = at(i + 1);
    const before = Math.hypot(p.x - a.x, p.y - a.y) || 1e-6,
      after = Math.hypot(b.x - p.x, b.y - p.y) || 1e-6;
    return unit(
      ((p.x - a.x) / before) * after + ((b.x - p.x) / after) * before,
      ((p.y - a.y) / before) * after + ((b.y - p.y) / after) * before,
    );
  };
  const last = open ? list.length - 1 : list.length;
  let path = `M${round(list[0].x)} ${round(list[0].y)}`;
  for (let i = 0; i < last; i++) {
    const p = at(i),
      q = at(i + 1),
      length = Math.hypot(q.x - p.x, q.y - p.y),
      along = unit(q.x - p.x, q.y - p.y);
    const startsSharp = p.corner || (open && i === 0),
      endsSharp = q.corner || (open && i === last - 1);
    if (startsSharp && endsSharp) {
      path += `L${round(q.x)} ${round(q.y)}`;
      continue;
    }
    const mirrored = ([x, y]) => {
      const dot = x * along[0] + y * along[1];
      return [2 * dot * along[0] - x, 2 * dot * along[1] - y];
    };
    let out = tangent(i),
      into = tangent(i + 1);
    if (startsSharp) out = mirrored(into);
    if (endsSharp) into = mirrored(out);
    const h = length * pull;
    path += `C${[p.x + out[0] * h, p.y + out[1] * h, q.x - into[0] * h, q.y - into[1] * h, q.x, q.y].map(round).join(' ')}`;
  }
  return path + (open ? '' : 'Z');
}

/** The same points seen in a mirror. */
export const mirror = (points) =>
  points
    .trim()
    .split(/\s+/)
    .map((text) => {
      const [x, y] = text.split(',');
      return `${-Number(x)},${y}`;
    })
    .reverse()
    .join(' ');

/** A symmetric shape from its right half, top to bottom. */
export const symmetric = (half) =>
  `${half.trim()} ${mirror(half)
    .split(' ')
    .filter((text) => !/^-?0,/.test(text))
    .join(' ')}`;
