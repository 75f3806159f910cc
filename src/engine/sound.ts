// The sound player.

export interface Sound {
  /** From 0 to 1, under the master volume. */
  volume: number;
  stop(): void;
}

export const player = {
  volume: 1,
  muted: false,
  play: (_id: string, _loop: boolean): Sound => ({ volume: 1, stop() {} }),
};
