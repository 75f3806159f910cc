// Watches the characters of a level that plays by itself: where one thing they do leads into the next, nothing may jump.

/** How far, in stage units, eyes and hands may move within one tick as what a character shows changes. */
const REACH = 20;

/**
 * Begins to watch.
 * @param {import('playwright-core').Page} page
 * @returns {Promise<() => Promise<string[]>>} tells all jumps so far, each once
 */
export async function watchSeams(page) {
  await page.evaluate(watch, REACH);
  return () => page.evaluate(() => [...window.jumps].map(([jump, second]) => `${second}: ${jump}`));
}

/** Runs in the page. */
function watch(reach) {
  const { state, watchers } = window.pirouella;
  /** Each jump by the second in which it was first seen. */
  const jumps = new Map();
  window.jumps = jumps;
  let ticks = 0;
  const last = new Map();

  /** The eyes that show first in a clip, as all of a face's stand at one place; those of a doll do not count. */
  const eyesOf = (part) => {
    if (!part.visible || part.symbol?.startsWith('doll')) return undefined;
    return /eye|Babyst4|Babycry/i.test(part.symbol ?? '') ? part : part.display?.map(eyesOf).find((found) => found !== undefined);
  };

  const postureOf = (clip) => {
    const joints = clip.joints();
    const eyes = eyesOf(clip);
    const parts = { eyes, 'left hand': joints.get('left hand')?.numbers, 'right hand': joints.get('right hand')?.numbers };
    const places = Object.fromEntries(
      Object.entries(parts).flatMap(([name, part]) => (part ? [[name, part.toStage(part.regX, part.regY)]] : [])),
    );
    return { eyes, places };
  };
  /** What the character shows, also where a part of its clip does, as for one who stands up in the tub. */
  const labelOf = (clip) =>
    [clip, ...clip.display]
      .filter((part) => part.paused && part.currentLabel)
      .map((part) => part.currentLabel)
      .join('.');
  /** Who was carried away is no longer where she was seen last. */
  const isHidden = (part) => Boolean(part) && (!part.visible || isHidden(part.parent));

  watchers.push(() => {
    const second = (ticks++ / 30).toFixed(1);
    for (const [who, clip] of Object.entries(state)) {
      if (!who.startsWith('current') || who === 'currentStep' || !clip?.joints) continue;
      const now = clip.shown && clip.visible ? { clip, label: labelOf(clip), ...postureOf(clip) } : undefined;
      const before = last.get(who);
      last.set(who, now);
      if (!now || before?.clip !== clip || before.label === now.label || !before.eyes || isHidden(before.eyes)) continue;
      for (const [name, [x, y]] of Object.entries(now.places)) {
        // Who turns round has her hands on the other sides.
        const from = Object.keys(before.places).filter((other) => other === name || (/hand/.test(other) && /hand/.test(name)));
        const far = Math.round(Math.min(...from.map((other) => Math.hypot(x - before.places[other][0], y - before.places[other][1]))));
        const jump = `${who}: ${name} from ${before.label} to ${now.label}`;
        if (from.length && far > reach && !jumps.has(jump)) jumps.set(jump, `${second} s, ${far} units`);
      }
    }
  });
}
