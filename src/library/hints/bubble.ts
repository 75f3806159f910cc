// The form of a hint bubble, and of the thoughts in it.
import { WIDTH } from '../../engine/stage';
import type { ClipForm, Layer, SymbolForm } from '../../engine/symbol';
import { free, synched } from '../../engine/symbol';
import type { Cues } from '../../story/cues';
import { during } from '../motion';
import { pose } from '../pose';
import { rest, tells } from '../scripts';

/** Half the width and height of the cloud. */
const CLOUD = [98, 76] as const;
/** Leaves the cloud a white rim around each picture. */
const AIR = 0.94;

/**
 * A bubble pops up from its tail to the place of the cloud in a pose of the sheets, wholly on the stage. Frame 0 shows nothing. On the last frame,
 * and only there, the player may act: `grown` tells the story so.
 */
export function bubble(place: string, thoughts: string, grown: keyof Cues): ClipForm {
  const [cloud] = pose(place);
  const { x = 0, y = 0, scaleX = 1 } = cloud!;
  const left = CLOUD[0] * scaleX - x;
  const top = CLOUD[1] * scaleX - y;
  const size = (share: number) => ({ scaleX: share * scaleX, scaleY: share * scaleX });
  return {
    layers: [
      {
        show: thoughts,
        name: 'hint',
        regX: -x / scaleX,
        regY: -y / scaleX,
        motion: {
          0: { ...size(0.1), rotation: 14, alpha: 0 },
          1: { ...size(0.5), rotation: 9, alpha: 1 },
          2: { ...size(0.96), rotation: 2 },
          3: { ...size(1.1), rotation: -3 },
          4: { ...size(1), rotation: 0 },
        },
      },
    ],
    labels: { canAct: 4 },
    scripts: {
      0: (clip) => {
        clip.stop();
        // A press on the cloud counts for what it hides.
        clip.mouseEnabled = false;
      },
      1: (clip) => {
        clip.x = clip.scaleX < 0 ? Math.min(clip.x, WIDTH - left) : Math.max(clip.x, left);
        clip.y = Math.max(clip.y, top);
      },
      4: tells(grown),
    },
  };
}

/** Thought pictures in their cloud, by the hint codes that call for them. Each code has a frame of its own; an empty code names none. */
export function thoughts(frames: number, pictures: { readonly [codes: string]: SymbolForm | string }): ClipForm {
  const labels: { [code: string]: number } = {};
  const shown: Layer[] = [];
  let frame = 0;
  for (const [codes, show] of Object.entries(pictures)) {
    const first = frame;
    for (const code of codes.split(' ')) {
      if (code) labels[code] = frame;
      frame++;
    }
    shown.push({ show, scaleX: AIR, scaleY: AIR, play: during(first, frame - 1, free) });
  }
  const layers: Layer[] = [{ show: 'hintshapecopy' }, { show: { layers: shown, frames }, name: 'picture', play: synched(0) }];
  return { layers, labels, frames, scripts: { 0: rest } };
}
