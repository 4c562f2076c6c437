import { PathMgr } from '#core/utils/PathMgr';
import { Node, type Point, Skeleton, tweens } from '#engine';

const GLIDE_MS = 300;

/** The finger that shows where to touch. It glides from one target to the next, also from step to step. */
export class GuideFinger extends Node {
  /** Where it pointed last; the next guide begins there. */
  static fingerPos: Point | null = null;

  private m_pFingerEff: Skeleton | null = null;
  /** Shows a swipe instead of a touch. */
  private m_pHuaEff: Skeleton | null = null;
  private isAtWork = false;

  /** Points at a place, which may still move a little. */
  point(place: Point, isSwipe: boolean): void {
    if (isSwipe) this.swipe(place);
    else if (!this.isAtWork) this.glide(place);
    else if (!tweens.has(this.m_pFingerEff!)) this.m_pFingerEff!.moveTo(place.x, place.y);
    this.isAtWork = true;
    GuideFinger.fingerPos = place;
  }

  private swipe({ x, y }: Point): void {
    if (this.isAtWork) return;
    this.m_pHuaEff ??= this.addChild(new Skeleton(PathMgr.getDragonbone('huaGuide')));
    this.m_pHuaEff.moveTo(x, y);
    this.m_pHuaEff.play('t1', true).visible = true;
  }

  private glide({ x, y }: Point): void {
    this.m_pFingerEff ??= this.addChild(new Skeleton(PathMgr.getDragonbone('DianJi')));
    const finger = this.m_pFingerEff;
    finger.name = 'finger';
    const from = GuideFinger.fingerPos ?? { x, y };
    const arrive = () => finger.play('1', true);
    finger.moveTo(from.x, from.y).visible = true;
    if (!GuideFinger.fingerPos) arrive();
    else tweens.to(finger.play('2', true), { x, y }, GLIDE_MS, { done: arrive });
  }

  /** The step is over. */
  rest(): void {
    this.isAtWork = false;
    for (const effect of [this.m_pFingerEff, this.m_pHuaEff]) {
      if (!effect) continue;
      tweens.clearAll(effect);
      effect.stop();
      effect.visible = false;
    }
  }
}
