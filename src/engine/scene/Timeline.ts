import type { SceneTimeline, SceneTrack } from '#formats/scene';
import { Events } from '../base/Events';
import { log } from '../base/log';
import { animations } from '../time';
import { EPSILON } from '../time/Clock';
import type { Node } from '../tree/Node';
import { valueAt } from './timelineKeys';

interface Mover {
  target: Record<string, unknown>;
  track: SceneTrack;
}

/**
 * A movement that a scene file describes: it moves the nodes below its owner. It goes on while the owner is
 * live, visible or not.
 *
 * Event: `end` after each full pass and on `stop()`.
 */
export class Timeline extends Events {
  playing = false;
  #time = 0;
  #loop = false;
  #movers: Mover[] = [];

  constructor(
    private readonly owner: Node,
    private readonly data: SceneTimeline,
  ) {
    super();
  }

  /** Plays from a time on, as often as the scene file or the caller sets. */
  play(from = 0, loop = this.data.loop ?? false): void {
    this.#loop = loop;
    this.#time = from;
    this.playing = true;
    this.#movers = this.#find();
    this.#move(from);
    animations.add(this);
  }

  /** Leaves everything where it is. */
  stop(): void {
    if (!this.playing) return;
    this.#halt();
    this.emit('end');
  }

  /** Puts everything where it stands at a time. */
  show(ms: number): void {
    this.#movers = this.#find();
    this.#move(ms);
  }

  step(ms: number): void {
    if (this.owner.destroyed) {
      this.#halt();
      return;
    }
    if (!this.owner.isLive) return;
    this.#time += ms + EPSILON;
    const { length } = this.data;
    const over = this.#time >= length;
    if (over && this.#loop) this.#time = length > 0 ? this.#time % length : 0;
    this.#move(over && !this.#loop ? length : this.#time);
    if (!over) return;
    if (!this.#loop) this.#halt();
    this.emit('end');
  }

  #halt(): void {
    this.playing = false;
    animations.remove(this);
  }

  #move(ms: number): void {
    for (const { target, track } of this.#movers) target[track.property] = valueAt(track.keys, ms);
  }

  #find(): Mover[] {
    return this.data.tracks.flatMap(track => {
      const target = track.node ? this.owner.find(track.node) : this.owner;
      if (!target) log.error('a timeline moves an unknown node', this.owner.name, track.node);
      return target ? [{ target: target as unknown as Record<string, unknown>, track }] : [];
    });
  }
}
