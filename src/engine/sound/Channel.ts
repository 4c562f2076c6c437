import type { Handler } from '../base/Handler';
import { later } from '../time';
import { type Tone, tones } from './tones';

export type Ended = Handler | (() => void) | null;

/** Runs a sound's end callback, after the current call. */
export function notifyEnd(ended: Ended | undefined): void {
  if (ended) later.call({}, () => (typeof ended === 'function' ? ended() : ended.run()));
}

/** An abrupt stop would click. */
const FADE_SECONDS = 0.04;

/** One sound that is playing or loading. Its end callback runs exactly once. */
export class Channel {
  #context!: AudioContext;
  #gain!: GainNode;
  #volume = 1;
  #source: AudioBufferSourceNode | null = null;
  #tone: Tone | null = null;
  #over = false;

  constructor(
    readonly address: string,
    readonly isMusic: boolean,
    context: AudioContext,
    private readonly ended: Ended,
  ) {
    this.#connect(context);
  }

  #connect(context: AudioContext): void {
    this.#context = context;
    this.#gain = context.createGain();
    this.#gain.gain.value = this.#volume;
    this.#gain.connect(context.destination);
  }

  /** Begins again in another audio context. */
  move(context: AudioContext): void {
    if (this.#over) return;
    if (this.#source) this.#source.onended = null;
    this.#connect(context);
    const tone = this.#tone;
    if (!tone) return;
    this.start(tone);
    tone.drop();
  }

  /** 0 to 1. */
  get volume(): number {
    return this.#volume;
  }
  set volume(volume: number) {
    this.#volume = volume;
    this.#gain.gain.value = volume;
  }

  get isOver(): boolean {
    return this.#over;
  }

  start(tone: Tone): void {
    if (this.#over) return;
    tone.hold();
    this.#tone = tone;
    const source = this.#context.createBufferSource();
    source.buffer = tone.buffer;
    source.loop = this.isMusic;
    const { from, to } = (this.isMusic && tone.loop) || { from: 0, to: 0 };
    source.loopStart = from;
    source.loopEnd = to;
    source.onended = () => this.stop();
    source.connect(this.#gain);
    source.start(0, from);
    this.#source = source;
  }

  stop(): void {
    if (this.#over) return;
    this.#over = true;
    this.#tone?.drop();
    const now = this.#context.currentTime;
    this.#gain.gain.setTargetAtTime(0, now, FADE_SECONDS / 4);
    this.#source?.stop(now + FADE_SECONDS);
    if (this.isMusic) {
      tones.withdraw(this);
      tones.release(this.address);
    }
    notifyEnd(this.ended);
  }
}
