import type { Object3D } from 'three';
import type { ParticleExtras, ParticleSystem } from '#formats/show';
import { animations } from '../../time';
import { Node3D } from '../Node3D';
import { Layer, type View } from './Layer';
import type { Quads } from './Quads';
import { signCell } from './signs';
import { curveAt } from './values';

/** All live particle systems. Each scene draws its own. */
const living = new Set<Particles>();

/** A particle system. It runs while it is live. Event: `end` when its time is over; a looping one never ends. */
export class Particles extends Node3D {
  readonly #system: ParticleSystem;
  readonly #layers: readonly Layer[];
  #time = 0;

  constructor(object: Object3D, system = (object.userData as ParticleExtras).particles!) {
    super(object);
    this.#system = system;
    const cell = system.sign ? signCell(system.sign) : 0;
    this.#layers = system.layers.map(layer => new Layer(layer, cell));
  }

  /** Seconds. */
  get delay(): number {
    return this.#system.delay ?? 0;
  }
  get duration(): number {
    return this.#system.duration;
  }
  get lifetime(): number {
    return this.#system.lifetime ?? this.#system.duration;
  }
  get loop(): boolean {
    return this.#system.loop ?? false;
  }
  /** Seconds from the start until nothing is left. */
  get seconds(): number {
    return this.delay + Math.max(this.duration, this.lifetime);
  }

  restart(): void {
    this.showAt(0);
    if (this.isLive) animations.add(this);
  }

  /** Shows the moment so many seconds after the start. */
  showAt(seconds: number): void {
    this.#time = seconds;
  }

  protected override onEnable(): void {
    living.add(this);
    if (this.loop || this.#time < this.seconds) animations.add(this);
  }
  protected override onDisable(): void {
    living.delete(this);
    animations.remove(this);
  }

  step(ms: number): void {
    this.#time += ms / 1000;
    if (this.loop || this.#time < this.seconds) return;
    animations.remove(this);
    this.emit('end');
  }

  /** Adds its pieces to what the scene draws. Returns how much it darkens the scene. */
  draw(quads: Quads, view: View): number {
    const seconds = this.#time - this.delay;
    const whole = Math.max(this.duration, this.lifetime);
    if (seconds < 0 || (seconds >= whole && !this.loop)) return 0;
    const { lifetime } = this;
    const share = (seconds / whole) % 1;
    for (const layer of this.#layers) layer.draw(quads, this.object.matrixWorld, view, { share, seconds, lifetime });
    return curveAt(this.#system.darkness ?? 0, share);
  }
}

/** The particles that live below an object. */
export function* particlesIn(root: Object3D): Generator<Particles> {
  for (const particles of living) {
    let top = particles.object;
    while (top.parent) top = top.parent;
    if (top === root) yield particles;
  }
}
