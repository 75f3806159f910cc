// The sound player. Sounds stay compressed in memory and are decoded when they play: a minute of decoded music takes 20 MB.

export interface Sound {
  /** From 0 to 1, under the master volume. */
  volume: number;
  stop(): void;
}

/** Decoding and playing at the rate of the files keeps the seams of loops exact to the sample. */
const RATE = 44100;
/** How often one sound may be heard at the same time; one more ends the oldest. */
const VOICES = 8;
/** Effects up to this many seconds stay decoded. */
const KEPT = 5;
/** An effect that can only begin this many milliseconds late would sound out of place, and is left out. */
const LATE = 600;

const files = new Map<string, ArrayBuffer>();
const decoded = new Map<string, AudioBuffer>();
const voices = new Map<string, Playing[]>();
/** What begins as soon as the browser lets the page be heard, unless it is stopped before. */
const waiting = new Map<Playing, () => void>();
let context: AudioContext | undefined;
let master: GainNode;

class Playing implements Sound {
  over = false;
  private loudness = 1;
  private gain: GainNode | undefined;
  private source: AudioBufferSourceNode | undefined;

  constructor(private readonly ended: (voice: Playing) => void) {}

  get volume(): number {
    return this.loudness;
  }

  set volume(value: number) {
    this.loudness = value;
    if (this.gain) glide(this.gain, value);
  }

  stop(): void {
    if (this.over) return;
    this.finish();
    if (!this.gain) return;
    // A short fade, as a wave that is cut off clicks.
    glide(this.gain, 0);
    this.source!.stop(context!.currentTime + 0.06);
  }

  begin(buffer: AudioBuffer, loop: [start: number, end: number] | undefined): void {
    const source = context!.createBufferSource();
    this.source = source;
    this.gain = context!.createGain();
    this.gain.gain.value = this.loudness;
    source.buffer = buffer;
    source.connect(this.gain).connect(master);
    source.onended = () => this.finish();
    if (loop) {
      source.loop = true;
      [source.loopStart, source.loopEnd] = loop;
    }
    source.start(0, loop?.[0] ?? 0);
  }

  private finish(): void {
    if (!this.over) this.ended(this);
    this.over = true;
  }
}

const glide = (gain: GainNode, to: number) => gain.gain.setTargetAtTime(to, context!.currentTime, 0.012);

async function decode(id: string): Promise<AudioBuffer> {
  const known = decoded.get(id);
  if (known) return known;
  // Needs no permission to be heard, so that the title music is ready when the first touch gives it. The copy is used up.
  const buffer = await new OfflineAudioContext(2, 1, RATE).decodeAudioData(files.get(id)!.slice(0));
  if (buffer.duration <= KEPT) decoded.set(id, buffer);
  return buffer;
}

/** The seconds without the silence that encoding adds, as the file's header tells them. */
function exactSeconds(file: ArrayBuffer): number | undefined {
  const bytes = new Uint8Array(file, 0, Math.min(256, file.byteLength));
  const text = String.fromCharCode(...bytes);
  const header = Math.max(text.indexOf('Xing'), text.indexOf('Info'));
  const encoder = text.indexOf('LAME');
  if (header < 0 || encoder < 0 || bytes.length < encoder + 24) return undefined;
  const frames = new DataView(file).getUint32(header + 8);
  const [a, b, c] = bytes.subarray(encoder + 21) as unknown as [number, number, number];
  return (frames * 1152 - ((a << 4) | (b >> 4)) - (((b & 15) << 8) | c)) / RATE;
}

/**
 * The stretch that repeats. Where a decoder left the added silence in, the files go on past their seams, so that a later
 * stretch of the same length closes as well.
 */
function seam(id: string, { duration }: AudioBuffer): [start: number, end: number] {
  const exact = exactSeconds(files.get(id)!) ?? duration;
  return duration > exact + 0.01 ? [0.1, 0.1 + exact] : [0, duration];
}

async function prepare(voice: Playing, id: string, loop: boolean): Promise<void> {
  const asked = performance.now();
  try {
    const buffer = await decode(id);
    if (voice.over) return;
    const begin = () => {
      if (loop || performance.now() - asked < LATE) voice.begin(buffer, loop ? seam(id, buffer) : undefined);
      else voice.stop();
    };
    if (context?.state === 'running') begin();
    else waiting.set(voice, begin);
  } catch {
    console.warn(`The sound "${id}" cannot be played`);
    files.delete(id);
    voice.stop();
  }
}

let volume = 1;
let muted = false;

export const player = {
  /** The ids of all sounds that there are, whether or not their files have come. Any other is a mistake. */
  ids: undefined as ReadonlySet<string> | undefined,

  /** The master volume. */
  get volume(): number {
    return volume;
  },
  set volume(value: number) {
    volume = value;
    if (context) glide(master, value);
  },

  /** All sounds stand still, and go on where they were. */
  set muted(value: boolean) {
    muted = value;
    runOrRest();
  },

  /** Makes a loaded sound file known by its id. */
  add(id: string, file: ArrayBuffer): void {
    files.set(id, file);
  },

  play(id: string, loop: boolean): Sound {
    if (player.ids?.has(id) === false) console.error(`There is no sound "${id}"`);
    const playing = voices.get(id) ?? [];
    voices.set(id, playing);
    const voice = new Playing((ended) => {
      playing.splice(playing.indexOf(ended), 1);
      waiting.delete(ended);
    });
    playing.push(voice);
    if (playing.length > VOICES) playing[0]!.stop();
    if (files.has(id)) void prepare(voice, id, loop);
    else voice.stop();
    return voice;
  },

  /** To be called when the page may be heard, as in each touch; browsers take the permission back after a phone call too. */
  wake(): void {
    if (!context) {
      context = new AudioContext({ sampleRate: RATE });
      master = context.createGain();
      master.gain.value = volume;
      master.connect(context.destination);
      context.onstatechange = begin;
      document.addEventListener('visibilitychange', runOrRest);
      begin();
    }
    runOrRest();
  },
};

/** In a hidden page the clips rest, and the sounds with them. */
function runOrRest(): void {
  if (muted || document.hidden) void context?.suspend();
  else if (context?.state !== 'running') void context?.resume();
}

function begin(): void {
  if (context!.state !== 'running') return;
  for (const next of waiting.values()) next();
  waiting.clear();
}
