// How large each picture stands on the stage at its largest, as far as the poses tell. It decides how finely a picture is cut.

/** The clips that cover the stage: they stand there in their own size. */
const WHOLE = [
  ...['Level1', 'Level2', 'Level3', 'Level4', 'Welcome', 'InstructionScreen', 'CreditScreen', 'LevelInstruction'],
  ...['Mcjb', 'YouWinScreen', 'handCursor123'],
];

const stretch = ({ scaleX = 1, scaleY = 1 }) => Math.max(Math.abs(scaleX), Math.abs(scaleY));

/** A factor for each picture and pose; those that nothing leads to are missing. */
export function largestScales({ poses }) {
  const scales = new Map();
  const frames = new Map();
  for (const [id, { clip }] of poses) frames.set(clip || id, [...(frames.get(clip || id) ?? []), id]);

  const reach = (id, scale) => {
    if ((scales.get(id) ?? 0) >= scale - 1e-6) return;
    scales.set(id, scale);
    const pose = poses.get(id);
    if (!pose) return;
    reachClip(pose.clip, scale);
    for (const placement of pose.placements) {
      reach(placement.show, scale * stretch(placement));
      reachClip(placement.clip, scale * stretch(placement));
    }
  };
  const reachClip = (clip, scale) => {
    for (const id of frames.get(clip) ?? []) reach(id, scale);
  };
  for (const clip of WHOLE) reachClip(clip, 1);
  // What the bubbles show is drawn in the size it has there.
  for (const id of poses.keys()) if (/^(thought|speech)-/.test(id)) reach(id, 1);

  // A pose that only the story puts on the stage stands there as large as others that it shares a part with.
  for (let before = -1; before < scales.size; ) {
    before = scales.size;
    for (const [id, { placements }] of poses) {
      if (scales.has(id)) continue;
      const guesses = placements.filter(({ show }) => scales.has(show)).map((placement) => scales.get(placement.show) / stretch(placement));
      if (guesses.length) reach(id, Math.min(1, guesses.sort((a, b) => a - b)[guesses.length >> 1]));
    }
  }
  return scales;
}
