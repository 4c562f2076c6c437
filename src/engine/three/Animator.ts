import { type AnimationAction, type AnimationClip, AnimationMixer, LoopOnce, LoopRepeat, type Object3D } from 'three';
import type { ClipExtras } from '#formats/show';
import { animations, poses } from '../time';

/** The cross-fade between two clips, and into one that loops: attacks end in mid-movement. */
const BLEND_SECONDS = 0.12;
const REST_BLEND_SECONDS = 0.2;

/** Plays the clips of one model. It is at rest while the model is not live. */
export class Animator {
  /** Playback speed factor; 0 holds the pose. */
  speed = 1;
  readonly #mixer: AnimationMixer;
  readonly #clips: readonly AnimationClip[];
  #action: AnimationAction | null = null;
  /** Seconds that have passed since the pose was last computed. */
  #elapsed = 0;

  constructor(root: Object3D, clips: readonly AnimationClip[]) {
    this.#mixer = new AnimationMixer(root);
    this.#clips = clips;
  }

  /** The clip that plays or rests on its last frame. */
  get current(): string {
    return this.#action?.getClip().name ?? '';
  }

  has(name: string): boolean {
    return this.#clips.some(clip => clip.name === name);
  }

  /** A clip's duration in seconds at speed 1. For a missing clip, that of the first, which plays in its place. */
  seconds(name: string): number {
    return this.#find(name)?.duration ?? 0;
  }

  isLooping(name: string): boolean {
    return this.#extras(name).loop ?? false;
  }

  /** Plays a clip from a point on, in seconds, as often as its file or the caller sets. */
  play(name: string, from = 0, loop = this.isLooping(name)): void {
    const clip = this.#find(name);
    if (!clip) return;
    this.#pose();
    const last = this.#action;
    const next = this.#mixer.clipAction(clip);
    // Starting it again would break off its cross-fade.
    if (next === last && loop && !from && next.isRunning()) return;
    next.reset().setLoop(loop ? LoopRepeat : LoopOnce, Number.POSITIVE_INFINITY);
    next.clampWhenFinished = true;
    next.time = Math.min(from, clip.duration);
    next.play();
    this.#action = next;
    if (last && last !== next && this.speed > 0) {
      const seconds = loop ? REST_BLEND_SECONDS : BLEND_SECONDS;
      last.crossFadeTo(next, seconds * this.speed, false);
    } else if (last !== next) last?.stop();
    this.#mixer.update(0);
  }

  /** Shows one moment of a clip, and plays nothing. */
  showFrame(name: string, seconds: number): void {
    const clip = this.#find(name);
    if (!clip) return;
    this.#mixer.stopAllAction();
    this.#action = this.#mixer.clipAction(clip).reset().play();
    this.#action.time = Math.min(seconds, clip.duration);
    this.#action.paused = true;
    this.#mixer.update(0);
  }

  wake(): void {
    if (this.#clips.length) animations.add(this);
  }
  sleep(): void {
    animations.remove(this);
  }

  step(ms: number): void {
    if (this.speed <= 0) return;
    this.#elapsed += (ms / 1000) * this.speed;
    poses.call(this, this.#pose);
  }

  dispose(): void {
    this.sleep();
    this.#mixer.stopAllAction();
    this.#mixer.uncacheRoot(this.#mixer.getRoot());
  }

  #pose(): void {
    if (this.#elapsed) this.#mixer.update(this.#elapsed);
    this.#elapsed = 0;
  }

  #find(name: string): AnimationClip | undefined {
    return this.#clips.find(clip => clip.name === name) ?? this.#clips[0];
  }

  #extras(name: string): ClipExtras {
    return (this.#find(name) as { userData?: ClipExtras } | undefined)?.userData ?? {};
  }
}
