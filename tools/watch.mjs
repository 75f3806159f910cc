// Watches everybody in a level that plays by itself, tick by tick: nobody's eyes or hands may jump, and nobody may come apart.

/** In stage units: how far things may be off. */
const LIMITS = {
  /** What eyes and hands move within the tick in which a character begins something else. */
  seam: 25,
  /** What a hand or elbow moves within any tick, while its owner stays where she is. */
  leap: 50,
  /** How far a head is from its neck, and hips are from their seat. */
  apart: 16,
};

/**
 * Begins to watch.
 * @param {import('./webkit.mjs').PlainPage} page
 * @returns {Promise<() => Promise<string[]>>} tells all faults so far, each once
 */
export async function watchFigures(page) {
  await page.evaluate(watch, LIMITS);
  return () => page.evaluate(() => [...window.faults].map(([fault, seen]) => `${seen}: ${fault}`));
}

/** Runs in the page. */
function watch(limits) {
  const { state, watchers } = window.pirouella;
  /** Each fault with the second in which it was first seen. */
  const faults = new Map();
  window.faults = faults;
  let ticks = 0;
  const last = new Map();

  /** The eyes that show first in a clip, as all of a face's stand at one place; those of a doll do not count. */
  const eyesOf = (part) => {
    if (!part.visible || part.symbol?.startsWith('doll')) return undefined;
    return /eye|Babyst4|Babycry/i.test(part.symbol ?? '') ? part : part.display?.map(eyesOf).find((found) => found !== undefined);
  };
  const apply = ([a, b, c, d, e, f], [x, y]) => [a * x + c * y + e, b * x + d * y + f];
  const far = ([x, y], [otherX, otherY]) => Math.hypot(x - otherX, y - otherY);
  /** What the character shows, also where a part of its clip does, as for one who stands up in the tub. */
  const labelOf = (clip) =>
    [clip, ...clip.display]
      .filter((part) => part.paused && part.currentLabel)
      .map((part) => part.currentLabel)
      .join('.');
  const isHidden = (part) => Boolean(part) && (!part.visible || isHidden(part.parent));

  /** Where a character's joints are on the stage, and what of her is not where it belongs. */
  const look = (clip) => {
    const joints = new Map(clip.joints());
    const on = (name, point = joints.get(name).pivot) => {
      const { numbers, frame } = joints.get(name);
      return numbers.toStage ? numbers.toStage(...point) : clip.parent.toStage(...apply(frame, apply(numbers, point)));
    };
    const has = (...names) => names.every((name) => joints.has(name));
    const apart = {};
    if (has('head', 'torso')) apart.head = far(on('head'), on('torso', joints.get('head').pivot));
    if (has('head', 'neck')) apart.head = far(on('head'), on('neck'));
    if (has('left thigh', 'right thigh', 'whole')) {
      const [left, right] = [on('left thigh'), on('right thigh')];
      apart.legs = far([(left[0] + right[0]) / 2, (left[1] + right[1]) / 2], on('whole'));
    }
    const eyes = eyesOf(clip);
    const places = { ...(eyes && { eyes: eyes.toStage(eyes.regX, eyes.regY) }) };
    for (const name of joints.keys()) if (/ (hand|elbow)$/.test(name)) places[name] = on(name);
    return { apart, eyes, places, label: labelOf(clip) };
  };

  watchers.push(() => {
    const second = (ticks++ / 30).toFixed(1);
    const scene = state.currentStep;
    for (const who of scene?.childNames ?? []) {
      const clip = scene.child(who);
      const now = clip.joints && clip.shown && clip.visible ? { scene, ...look(clip) } : undefined;
      const before = last.get(who);
      last.set(who, now);
      if (!now || before?.scene !== scene) continue;
      const report = (fault, units, limit) => {
        const what = `${who}: ${fault}`;
        if (units > limit && !faults.has(what)) faults.set(what, `${second} s, ${Math.round(units)} units`);
      };
      for (const [part, units] of Object.entries(now.apart)) report(`${part} away from the body in ${now.label}`, units, limits.apart);
      // Who was carried away is no longer where she was seen last.
      if (!before.eyes || isHidden(before.eyes)) continue;
      const isSeam = before.label !== now.label;
      const seam = isSeam ? `from ${before.label} to ${now.label}` : `in ${now.label}`;
      for (const [name, place] of Object.entries(now.places)) {
        const [kind] = /\w+$/.exec(name);
        // Who turns round has her hands on the other sides.
        const from = Object.keys(before.places).filter((other) => (isSeam ? other.endsWith(kind) : other === name));
        if (!from.length) continue;
        const units = Math.min(...from.map((other) => far(place, before.places[other])));
        if (isSeam && kind !== 'elbow') report(`${name} ${seam}`, units, limits.seam);
        else if (kind !== 'eyes') report(`${name} ${seam}`, units - far(now.places.eyes ?? place, before.places.eyes), limits.leap);
      }
    }
  });
}
