import { AView } from '#core/base/AView';
import { setting } from '#core/config/setting';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { Image, Node, type Point, Scroller, timers } from '#engine';
import { hit } from '#engine/input/hit';
import { Setting } from '#enums/settings';
import { AttentionRing } from './AttentionRing';
import type { GuideFinger } from './GuideFinger';
import { type GuideTarget, measure, type Spot } from './GuideTarget';
import { MaskFrame } from './MaskFrame';

export type Target = GuideTarget | null | undefined;

/** What to point at, and how. */
export interface Aim {
  target: Target;
  /** Where the target is to be dragged to. */
  extNode?: Target;
  /** Where the finger stands, if not on the target. */
  fingerNode?: Target;
  /** Takes every touch beside the target. */
  isForced: boolean;
  isDark: boolean;
  hasFinger: boolean;
}

const SAMPLE_MS = 250;
/** Samples after the first one. */
const SAMPLES = 5;
/** A target that moved less than this between two samples counts as still. */
const STILL_DISTANCE = 30;
/** How far the golden edge stands outside of the hole. */
const EDGE = 6;

/** Small enough that no button fits between two places where a target is probed. */
const PROBE = 40;

/** Places across a length, from its middle outward. Neighbours may touch its ends. */
function across(middle: number, length: number): number[] {
  const count = Math.max(0, Math.floor(length / 2 / PROBE - 0.5));
  return Array.from({ length: 2 * count + 1 }, (_, i) => middle + (i - count) * PROBE);
}

/** Points at a node: with darkness around it, a ring that closes in on it, and the finger. */
export class GuidePointer extends Node {
  private readonly forceBg = this.addChild(new MaskFrame());
  private readonly edge = this.addChild(new Image(PathMgr.getRes('guide/guide_5.png')));
  private readonly forceTips = this.addChild(new AttentionRing());

  private aim: Aim | null = null;
  private m_pNodeRect: Spot | null = null;
  private m_pLoopTime = 0;
  private isSteady = false;
  /** Buttons that hid the target. */
  private aside: Node[] = [];
  /** The lists around the target, and how far each was scrolled. */
  private lists = new Map<Scroller, number>();

  /** The finger stands above everything else of the guide. */
  constructor(private readonly finger: GuideFinger) {
    super();
    this.edge.slice = '22,22,22,22';
    this.forceBg.isSolid = true;
    this.rest();
  }

  /** Where the target was seen last. */
  get spot(): Spot | null {
    return this.m_pNodeRect;
  }

  /** Whether a node belongs to the target. */
  isAt(node: Node): boolean {
    return this.aim?.target?.node?.contains(node) ?? false;
  }

  point(aim: Aim): void {
    this.aim = aim;
    this.measureAnew();
    this.ringAfter(Setting.GuidePointerMs);
  }

  /** Hides everything; the nodes are kept for the next target. */
  rest(): void {
    timers.clearAll(this);
    this.finger.rest();
    this.finger.visible = true;
    this.forceTips.stop();
    this.forceBg.visible = this.edge.visible = false;
    for (const node of this.aside) node.active = true;
    this.aside = [];
    this.freeLists();
    this.aim = null;
    this.m_pNodeRect = null;
  }

  // --- Where the target is -----------------------------------------------------------------

  /** Screens move while they open: the finger waits until its target rests. */
  measureAnew(): void {
    this.m_pLoopTime = SAMPLES;
    this.isSteady = false;
    this.m_pNodeRect = null;
    timers.loop(SAMPLE_MS, this, this.showTimed);
    this.showLoop();
  }

  private showTimed(): void {
    if (this.showLoop() && --this.m_pLoopTime <= 0) timers.clear(this, this.showTimed);
  }

  /** Samples the target's position. A target that is off the stage does not count. */
  showLoop(): boolean {
    const spot = measure(this.aim?.target ?? null);
    if (!this.aim || !spot) return false;
    const { isForced, isDark, hasFinger, extNode } = this.aim;
    const { m_pNodeRect: last } = this;
    this.isSteady ||= last !== null && Math.abs(last.py - spot.py) < STILL_DISTANCE;
    this.m_pNodeRect = spot;
    if (isForced) {
      this.frame(spot, isDark);
      this.freeTarget(spot);
    }
    this.holdLists(this.aim.target!.node!, isForced);
    if (this.isSteady && hasFinger) this.finger.point(this.place(spot), Boolean(extNode));
    return true;
  }

  /** The target may have been made anew, or have moved since the last sample. */
  updateGuidePos(node: Node): void {
    const { aim } = this;
    if (!aim) return;
    const isNew = aim.target?.node !== node;
    aim.target = { node, scale: aim.target?.scale ?? 1 };
    if (isNew || this.m_pLoopTime <= 0) this.showLoop();
  }

  private place(spot: Spot): Point {
    const { px, py } = measure(this.aim?.fingerNode ?? null) ?? spot;
    return { x: px, y: py };
  }

  // --- Darkness and light ------------------------------------------------------------------

  /** The mask blocks touches even when it is invisible. */
  frame({ px, py, width, height }: Spot, isDark = true): void {
    const hole = { x: px - width / 2, y: py - height / 2, width, height };
    this.forceBg.visible = true;
    this.forceBg.alpha = isDark ? 1 : 0;
    this.forceBg.frame(hole, R.app.stage);
    this.edge.visible = isDark;
    this.edge.moveTo(hole.x - EDGE, hole.y - EDGE).resize(width + 2 * EDGE, height + 2 * EDGE);
  }

  /** Hides what covers the target, as the player can touch nothing else. */
  private freeTarget({ px, py, width, height }: Spot): void {
    const target = this.aim!.target!.node!;
    const { topLayer, menuLayer } = R.app;
    let view: Node | null = target;
    while (view && !(view instanceof AView)) view = view.parent;
    for (const layer of menuLayer.contains(target) ? [topLayer, menuLayer] : [topLayer])
      for (const x of across(px, width))
        for (const y of across(py, height)) {
          const over = hit(layer, { x, y });
          if (!over || this.parent!.contains(over) || over.contains(target) || target.contains(over)) continue;
          // The buildings of the city overlap: only the middle must be free of them.
          if (view?.contains(over) && (x !== px || y !== py)) continue;
          over.active = false;
          this.aside.push(over);
        }
  }

  /** While forced, lists stand still: else a touch that slips a little moves the target out of the hole. */
  private holdLists(target: Node, isForced: boolean): void {
    this.freeLists();
    for (let node: Node | null = target; node; node = node.parent) {
      if (!(node instanceof Scroller)) continue;
      this.lists.set(node, node.scrollBar.value);
      node.isPinned = isForced;
    }
  }
  private freeLists(): void {
    for (const list of this.lists.keys()) list.isPinned = false;
    this.lists.clear();
  }

  /** Whether the target was scrolled away from the finger. */
  get isLeftBehind(): boolean {
    return [...this.lists].some(([list, value]) => Math.abs(list.scrollBar.value - value) > STILL_DISTANCE);
  }

  private ringAfter(delay: Setting): void {
    timers.once(setting(delay), this, this.replayFinger);
  }

  /** Draws the eye to the target. */
  replayFinger(): void {
    if (this.forceTips.isPlaying || !this.m_pNodeRect) return;
    this.forceTips.play(this.place(this.m_pNodeRect), () => {
      if (!this.aim?.extNode) this.ringAfter(Setting.GuidePointerAgainMs);
    });
  }

  fingerIsShow(on: boolean): void {
    this.finger.visible = on;
    if (on) return;
    this.forceTips.stop();
    timers.clear(this, this.replayFinger);
  }

  protected override onDestroy(): void {
    this.rest();
  }
}
