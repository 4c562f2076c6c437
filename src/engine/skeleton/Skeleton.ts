import type { SkeletonClip, SkeletonFile } from '#formats/skeleton';
import type { Size } from '../base/geometry';
import { log } from '../base/log';
import { files } from '../load/files';
import { pictures } from '../load/pictures';
import { animations, later, poses, timers } from '../time';
import { EPSILON } from '../time/Clock';
import { Node } from '../tree/Node';
import { picturesOf, SkeletonPose } from './SkeletonPose';
import './preload';

/** How long a clip waits for its file before it counts as played. */
const FILE_TIMEOUT_MS = 2500;

/** Plays in place of a missing clip or file, so that the end events still fire. */
const STAND_IN: SkeletonClip = { name: '', length: 500 };
const EMPTY: SkeletonFile = { bones: [], slots: [], clips: [] };

/** One play request. A later one replaces it, and its events no longer fire. */
interface Play {
  clip: string | number;
  loop: boolean;
  /** Milliseconds of the clip that were shown. */
  time: number;
  /** Shows a single frame. */
  still?: boolean;
}

/**
 * An animated picture. What is asked of it before its file is there happens afterwards. It goes on while it
 * is live, visible or not: requests to the server hang on its labels. If the file takes too long, a clip that plays once
 * reports its labels and its end without it.
 *
 * Events: `loaded` once file and pictures are there or failed; `completed` when a clip that plays once rests
 * on its last frame; `stopped` after that, and on `stop()`.
 */
export class Skeleton extends Node {
  /** Playback speed factor. */
  speed = 1;

  #address = '';
  #file: SkeletonFile | null = null;
  #skeletonPose: SkeletonPose | null = null;
  #play: Play | null = null;
  readonly #replaced = new Map<string, string | null>();
  readonly #awaited = new Set<string>();

  constructor(src = '') {
    super();
    this.src = src;
  }

  get src(): string {
    return this.#address;
  }
  set src(address: string) {
    if (address === this.#address) return;
    this.#address = address;
    this.#clear();
    if (!address) return;
    const file = files.json<SkeletonFile>(address);
    if (file) this.#build(file);
    else files.loadJson<SkeletonFile>(address, this, found => this.#arrived(address, found));
  }

  get isLoaded(): boolean {
    return this.#file !== null;
  }

  /** The names of the file's clips, in its order. */
  get clips(): readonly string[] {
    return this.#file?.clips.map(clip => clip.name) ?? [];
  }

  /** Milliseconds of one pass of a clip. */
  lengthOf(clip: string | number): number {
    return this.#file ? this.#find(clip).length : 0;
  }

  get isPlaying(): boolean {
    return this.#play !== null && !this.#play.still;
  }

  /** The name of the clip that plays or rests. */
  get clip(): string {
    return this.#shown;
  }
  #shown = '';

  /**
   * Plays a clip by name or index. The previous clip ends without events, but a loop of the same clip goes on. Another
   * loop of the same length begins where it was, so that what floats doesn't jump.
   */
  play(clip: string | number, loop = false): this {
    const last = loop && this.#play?.loop ? this.#play : null;
    if (last?.clip === clip) return this;
    const goesOn = last && this.lengthOf(last.clip) === this.lengthOf(clip);
    this.#play = { clip, loop, time: goesOn ? last.time : 0 };
    this.#start();
    return this;
  }

  /** Ends what plays, and leaves the picture as it is. */
  stop(): void {
    if (!this.isPlaying) return;
    this.#halt();
    this.emit('stopped');
  }

  /** Shows one moment of a clip, and plays nothing. */
  showFrame(clip: string | number, ms = 0): void {
    this.#play = { clip, loop: false, time: ms, still: true };
    this.#start();
  }

  /** Runs a method whenever a clip passes the label: once per pass, before the end events. */
  onLabel(label: string, owner: unknown, method: () => unknown): this {
    this.#awaited.add(label);
    return this.on(`label ${label}`, owner, method);
  }

  /** Overrides a slot's picture; null restores the clip's own. */
  setPicture(slot: string, address: string | null): void {
    this.#replaced.set(slot, address);
    this.#skeletonPose?.slots.find(({ name }) => name === slot)?.replace(address);
  }

  // --- Life --------------------------------------------------------------------------------

  protected override onEnable(): void {
    this.#start();
  }
  protected override onDisable(): void {
    animations.remove(this);
    timers.clear(this, this.#skip);
  }
  protected override onDestroy(): void {
    this.#halt();
    pictures.withdraw(this);
  }
  /** Its origin is its middle. */
  protected override naturalSize(): Size {
    return { width: 0, height: 0 };
  }

  #clear(): void {
    for (const slot of this.#skeletonPose?.slots ?? []) slot.destroy();
    this.#skeletonPose = null;
    this.#file = null;
    animations.remove(this);
    poses.clear(this, this.#pose);
    pictures.withdraw(this);
  }

  #arrived(address: string, file: SkeletonFile | null): void {
    if (!this.destroyed && !this.#file && this.#address === address) this.#build(file ?? EMPTY);
  }

  #build(file: SkeletonFile): void {
    this.#file = file;
    this.#skeletonPose = new SkeletonPose(file);
    // Added children stay above the skeleton's pictures.
    for (const slot of [...this.#skeletonPose.slots].reverse()) this.addChildAt(slot, 0);
    for (const [slot, address] of this.#replaced) this.setPicture(slot, address);
    if (file.clips[0]) this.#pose(file.clips[0], 0);
    this.#awaitPictures(file);
    this.#start();
  }

  #awaitPictures(file: SkeletonFile): void {
    const wanted = new Set([...picturesOf(file), ...this.#replaced.values()].filter(address => !!address));
    let left = wanted.size;
    const arrived = () => {
      if (--left <= 0 && this.#file === file) this.emit('loaded');
    };
    for (const address of wanted) pictures.load(address as string, this, arrived);
    if (!left) later.call(this, arrived);
  }

  #start(): void {
    const play = this.#play;
    timers.clear(this, this.#skip);
    if (!play) return;
    if (!this.#file) {
      if (this.#address && this.isLive && !play.loop && !play.still)
        timers.once(FILE_TIMEOUT_MS, this, this.#skip, [play]);
      return;
    }
    poses.clear(this, this.#pose);
    const clip = this.#find(play.clip);
    if (clip === STAND_IN && this.#file !== EMPTY) log.error('there is no such clip', this.#address, play.clip);
    this.#pose(clip, play.time);
    if (play.still) this.#halt();
    else if (this.isLive) animations.add(this);
  }

  #halt(): void {
    this.#play = null;
    animations.remove(this);
    timers.clear(this, this.#skip);
  }

  #find(clip: string | number): SkeletonClip {
    const { clips } = this.#file!;
    const found = typeof clip === 'number' ? clips[clip] : clips.find(({ name }) => name === clip);
    return found ?? STAND_IN;
  }

  #pose(clip: SkeletonClip, ms: number): void {
    this.#shown = clip.name;
    this.#skeletonPose?.pose(clip, ms);
  }

  // --- Playing -----------------------------------------------------------------------------

  step(ms: number): void {
    const play = this.#play!;
    const clip = this.#find(play.clip);
    const from = play.time;
    const to = from + ms * this.speed + EPSILON;
    const over = to >= clip.length;
    play.time = over && play.loop && clip.length > 0 ? to % clip.length : Math.min(to, clip.length);
    poses.call(this, this.#pose, [clip, play.time]);

    this.#pass(play, clip, from, over ? Number.POSITIVE_INFINITY : to);
    if (!over || this.#play !== play) return;
    if (play.loop) this.#pass(play, clip, 0, play.time);
    else this.#complete(play);
  }

  /** Reports the labels of a stretch of time, its beginning included. */
  #pass(play: Play, clip: SkeletonClip, from: number, to: number): void {
    for (const [at, label] of clip.labels ?? []) {
      if (at >= from && at < to && this.#play === play) this.emit(`label ${label}`);
    }
  }

  /** When the file arrives, it will show the end of the clip. */
  #skip(play: Play): void {
    this.#play = { ...play, time: Infinity, still: true };
    this.#complete(this.#play);
  }

  #complete(play: Play): void {
    for (const label of this.#awaited) {
      if (this.#play !== play) return;
      if (!this.hasListener(`label ${label}`) || this.#isLabelled(label)) continue;
      if (this.#file) log.error('no clip has the awaited label', this.#address, label);
      this.emit(`label ${label}`);
    }
    if (this.#play !== play) return;
    if (this.#file) this.#halt();
    this.emit('completed');
    this.emit('stopped');
  }

  #isLabelled(label: string): boolean {
    return this.#file?.clips.some(({ labels }) => labels?.some(([, name]) => name === label)) ?? false;
  }
}
