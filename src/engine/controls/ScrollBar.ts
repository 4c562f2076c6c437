import { clamp } from '../base/geometry';
import { animations, clock, tweens } from '../time';
import { easing } from '../time/easing';
import type { Node } from '../tree/Node';
import { stretch, unstretch } from './stretch';

/** The share of its speed that gliding content keeps per step. */
const GLIDE = 0.967;
/** Stiffness and damping of the spring that pulls overscrolled content back, without oscillation. */
const SPRING = 0.0625;
const DAMPING = 0.5;
/** The number of recent steps from which a fling's speed is measured. */
const MEMORY = 6;
/** The least duration of a fling, in steps. */
const SHORTEST = 3;
/** Below this speed, in pixels per step, gliding stops. */
const REST_SPEED = 0.3;
/** A press that stops content faster than this is not a tap. */
const FAST_SPEED = 3;

/** The scrolled content, as the bar sees it. */
interface Load {
  /** The scroll range. */
  room(): number;
  /** Called before the content moves. The first difference is 0. */
  scrolled(value: number, difference: number): void;
  move(value: number): void;
  thumbed(thumb: Node | null, old: Node | null): void;
}

/** The scroll position of a panel or list along one axis, with dragging, gliding and overscroll. */
export class ScrollBar {
  /** Whether it can be dragged. Code can always move it. */
  touch = true;
  /** How far the content can be pulled beyond an end. */
  elastic = 100;

  readonly #load: Load;
  #thumb: Node | null = null;
  #value = 0;
  #reported: number | null = null;
  #speed = 0;
  #held = false;
  /** Recent positions during a drag, for the fling's speed. */
  #track: { step: number; value: number }[] = [];
  #rolling = false;
  readonly #roll = { step: () => this.#advance() };
  /** The target of the bar's own tween, so that it never clears tweens that others started on `value`. */
  readonly #glide = { value: 0 };

  constructor(load: Load) {
    this.#load = load;
  }

  get max(): number {
    return this.#load.room();
  }

  /** Outside the range only during overscroll. */
  get value(): number {
    return this.#value;
  }
  set value(value: number) {
    this.#rest();
    this.#go(this.#within(value));
    // It is no part of a fling.
    this.#track = [];
  }

  /** The optional thumb picture. */
  get thumb(): Node | null {
    return this.#thumb;
  }
  set thumb(thumb: Node | null) {
    const old = this.#thumb;
    this.#thumb = thumb;
    this.#load.thumbed(thumb, old);
  }

  get atEnd(): boolean {
    return this.#value > this.max - 1;
  }

  tweenTo(value: number, ms: number): void {
    this.#rest();
    const target = this.#within(value);
    // No tween for a zero distance: it would swallow the next tap.
    if (target === this.#value) return;
    const glide = this.#glide;
    glide.value = this.#value;
    const update = () => this.#go(this.#within(glide.value));
    tweens.to(glide, { value: target }, ms, { ease: easing.quad.out, update });
  }

  /** Stops all movement and ends the drag. */
  stop(): void {
    this.#held = false;
    this.#rest();
    if (this.#beyond()) this.#start();
  }

  /** Called when the content is destroyed. */
  drop(): void {
    this.#held = false;
    this.#rest();
  }

  /** The range changed: clamps the position to it. */
  fit(): void {
    if (!this.#held && !this.#rolling) this.#go(this.#within(this.#value));
  }

  get isHeld(): boolean {
    return this.#held;
  }

  /** Starts a press. True if that stopped moving content. */
  hold(): boolean {
    if (!this.touch) return false;
    const stopped = Math.abs(this.#speed) > FAST_SPEED || tweens.has(this.#glide);
    this.#rest();
    this.#held = true;
    this.#track = [{ step: clock.steps, value: this.#value }];
    return stopped;
  }

  /** The finger has moved so far without the content. That counts for a fling. */
  skip(distance: number): void {
    for (const each of this.#track) each.value += distance;
  }

  /** Moves the content with the finger, with growing resistance beyond an end. */
  follow(distance: number): void {
    if (!this.#held || !this.touch) return;
    const { max, elastic } = this;
    this.#go(stretch(unstretch(this.#value, max, elastic) - distance, max, elastic));
    this.#track.push({ step: clock.steps, value: this.#value });
  }

  release(): void {
    if (!this.#held) return;
    this.#held = false;
    const recent = this.#track.filter(({ step }) => step >= clock.steps - MEMORY);
    if (recent.length > 1 && !this.#beyond()) {
      this.#speed = (this.#value - recent[0].value) / Math.max(clock.steps - recent[0].step, SHORTEST);
    }
    if (this.#speed || this.#beyond()) this.#start();
  }

  #start(): void {
    this.#rolling = true;
    animations.add(this.#roll);
  }

  #rest(): void {
    this.#speed = 0;
    this.#rolling = false;
    animations.remove(this.#roll);
    tweens.clearAll(this.#glide);
  }

  #within(value: number): number {
    return clamp(0, this.max, value);
  }

  /** The overscroll distance; negative before the start. */
  #beyond(): number {
    return this.#value - this.#within(this.#value);
  }

  #advance(): void {
    const beyond = this.#beyond();
    if (beyond) this.#speed -= SPRING * beyond + DAMPING * this.#speed;
    else this.#speed *= GLIDE;
    if (Math.abs(this.#speed) < REST_SPEED && Math.abs(beyond) < 1) {
      this.#rest();
      this.#go(this.#within(this.#value));
      return;
    }
    const { max, elastic } = this;
    this.#go(clamp(-elastic, max + elastic, this.#value + this.#speed));
  }

  #go(value: number): void {
    if (value === this.#value) return;
    this.#value = value;
    const difference = this.#reported === null ? 0 : value - this.#reported;
    this.#reported = value;
    this.#load.scrolled(value, difference);
    this.#load.move(this.#value);
  }
}
