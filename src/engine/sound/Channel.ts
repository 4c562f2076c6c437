import type { Handler } from '../base/Handler';
import { later } from '../time';
import { speaker } from './speaker';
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
  #gain: GainNode | null = null;
  #volume = 1;
  #source: AudioBufferSourceNode | null = null;
  #tone: Tone | null = null;
  #over = false;

  constructor(
    readonly address: string,
    readonly isMusic: boolean,
    private readonly ended: Ended,
  ) {}

  /** 0 to 1. */
  get volume(): number {
    return this.#volume;
  }
  set volume(volume: number) {
    this.#volume = volume;
    if (this.#gain) this.#gain.gain.value = volume;
  }

  get isOver(): boolean {
    return this.#over;
  }

  start(tone: Tone): void {
    if (this.#over) return;
    tone.hold();
    this.#tone = tone;
    this.play();
  }

  /** From the beginning, in the current audio context. */
  play(): void {
    if (this.#over || !this.#tone) return;
    const { buffer, loop } = this.#tone;
    const context = speaker.context!;
    const gain = context.createGain();
    gain.gain.value = this.#volume;
    gain.connect(context.destination);
    const source = context.createBufferSource();
    source.buffer = buffer;
    source.loop = this.isMusic;
    const { from, to } = (this.isMusic && loop) || { from: 0, to: 0 };
    source.loopStart = from;
    source.loopEnd = to;
    source.onended = () => this.stop();
    source.connect(gain);
    source.start(0, from);
    this.#gain = gain;
    this.#source = source;
  }

  stop(): void {
    if (this.#over) return;
    this.#over = true;
    this.#tone?.drop();
    const now = speaker.context!.currentTime;
    this.#gain?.gain.setTargetAtTime(0, now, FADE_SECONDS / 4);
    this.#source?.stop(now + FADE_SECONDS);
    if (this.isMusic) {
      tones.withdraw(this);
      tones.release(this.address);
    }
    notifyEnd(this.ended);
  }
}
