import { animations, clock, tweens } from '../time';
import { easing } from '../time/easing';
import type { Node } from '../tree/Node';
import { pull, stretch } from './stretch';

/** The share of its speed that rolling content keeps from step to step. */
const GLIDE = 0.967;
/** How hard content beyond an end is pulled back, and how much of its speed it loses: it returns without a swing. */
const SPRING = 0.0625;
const DAMPING = 0.5;
/** The finger's last tenth of a second says how fast it threw the content. */
const MEMORY = 6;
/** Even a flick within a single drawing is thought to have lasted this many steps. */
const SHORTEST = 3;
/** Slower content, in pixels a step, is at rest. */
const REST = 0.3;
/** A finger that stops content faster than this meant to stop it, and not to tap. */
const FAST = 3;

/** What the bar moves. */
interface Load {
  /** How far it can move. */
  room(): number;
  /** Called before the content moves. The first difference is 0. */
  scrolled(value: number, difference: number): void;
  move(value: number): void;
  thumbed(thumb: Node | null, old: Node | null): void;
}

/** Where the content of a panel or list stands along one direction, and how it follows finger and clock. */
export class ScrollBar {
  /** Whether it follows the finger; code can always move it. */
  touch = true;
  /** How far the content can be pulled beyond an end. */
  elastic = 100;

  readonly #load: Load;
  #thumb: Node | null = null;
  #value = 0;
  #reported: number | null = null;
  #speed = 0;
  #held = false;
  /** Where the content stood in the last steps of the finger. */
  #track: { step: number; value: number }[] = [];
  #rolling = false;
  readonly #roll = { step: () => this.#advance() };
  /** What the bar's own tween moves: tweens that others start on `value` are theirs to end. */
  readonly #glide = { value: 0 };

  constructor(load: Load) {
    this.#load = load;
  }

  get max(): number {
    return this.#load.room();
  }

  /** Beyond the ends only while a finger pulls it there. */
  get value(): number {
    return this.#value;
  }
  set value(value: number) {
    this.#rest();
    this.#go(this.#within(value));
  }

  /** The picture that shows which part of the content is seen. Without one it scrolls all the same. */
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
    // What stands still already must not swallow a tap.
    if (target === this.#value) return;
    const glide = this.#glide;
    glide.value = this.#value;
    const update = () => this.#go(this.#within(glide.value));
    tweens.to(glide, { value: target }, ms, { ease: easing.quad.out, update });
  }

  /** Ends every movement and lets go of the finger. */
  stop(): void {
    this.#held = false;
    this.#rest();
    if (this.#beyond()) this.#start();
  }

  /** Ends for good, with what it moved. */
  drop(): void {
    this.#held = false;
    this.#rest();
  }

  /** The room changed: content that stands beyond an end comes back. */
  fit(): void {
    if (!this.#held && !this.#rolling) this.#go(this.#within(this.#value));
  }

  get isHeld(): boolean {
    return this.#held;
  }

  /** A finger came down. True when that stopped the content. */
  hold(): boolean {
    if (!this.touch) return false;
    const stopped = Math.abs(this.#speed) > FAST || tweens.has(this.#glide);
    this.#rest();
    this.#held = true;
    this.#track = [{ step: clock.steps, value: this.#value }];
    return stopped;
  }

  /** The finger moved: the content goes with it, and ever less beyond an end. */
  follow(distance: number): void {
    if (!this.#held || !this.touch) return;
    const { max, elastic } = this;
    this.#go(stretch(pull(this.#value, max, elastic) - distance, max, elastic));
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
    return Math.max(0, Math.min(value, this.max));
  }

  /** How far the content stands beyond an end; negative before the start. */
  #beyond(): number {
    return this.#value - this.#within(this.#value);
  }

  #advance(): void {
    const beyond = this.#beyond();
    if (beyond) this.#speed -= SPRING * beyond + DAMPING * this.#speed;
    else this.#speed *= GLIDE;
    if (Math.abs(this.#speed) < REST && Math.abs(beyond) < 1) {
      this.#rest();
      this.#go(this.#within(this.#value));
      return;
    }
    const { max, elastic } = this;
    this.#go(Math.max(-elastic, Math.min(this.#value + this.#speed, max + elastic)));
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
