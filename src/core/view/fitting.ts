import { GameConst } from '#client/GameConst';
import { DESIGN, easing, type Node, tweens } from '#engine';
import { PopEnum, PopPosEnum } from '#enums/view';
import type { AView } from '../base/AView';
import { AppConst } from '../common/AppConst';
import { R } from '../R';
import { ATools } from '../utils/ATools';
import { isFull, modeOf } from './modes';

/** Gives a view the stage's height. On wide screens it keeps the design's, and is scaled as a whole. */
export function setViewFull(view: Node): void {
  view.height = GameConst.sizeRatio < 1.5 ? DESIGN.height : R.app.stage.height;
}

/** A pop-up's close button reaches this far over its frame. */
const CLOSE_OVERHANG = 28;

/** The part of a full screen that is laid out for the design's height (`fixedPage` of `screens/kit/`). */
const FIXED_PAGE = 'box_fixed';
/** Height of the bar behind the back button, which never shrinks. */
const BACK_BAR = 112;

/** Shrinks such a part, so that it ends below the notch also on a low stage. Returns its scale. */
export function fitFixed(part: Node, { height }: Node): number {
  const room = (1 - GameConst.notch / R.app.stage.height) * height - BACK_BAR;
  const scale = Math.min(1, room / (DESIGN.height - BACK_BAR));
  part.setScale(scale);
  if (part.bottom !== null) part.bottom = BACK_BAR * (1 - scale);
  return scale;
}

const isUnscaled = (mode: PopEnum): boolean => isFull(mode) || mode === PopEnum.FullTips;

/** Scales and positions a view for the available area. */
export function fitView(view: AView): void {
  view.fitStage();
  const fixed = isUnscaled(modeOf(view)) && view.find(FIXED_PAGE);
  if (fixed) fitFixed(fixed, view);
  view.onResize();
  view.setScale(fittingScale(view));
  placeView(view);
  view.onResizeAfter();
}

function fittingScale(view: AView): number {
  const mode = modeOf(view);
  const { height } = R.app.stage;
  if (GameConst.sizeRatio < 1.5) {
    if (mode !== PopEnum.Comm && mode !== PopEnum.Tips && mode !== PopEnum.Small) view.height = 1334;
    return AppConst.getCompScale();
  }
  if (isUnscaled(mode)) return 1;
  const bars = AppConst.MenuTopH + AppConst.MenuBottomH + 2 * AppConst.Gap;
  // The view is centred, so the notch takes its room below as well.
  const room = Math.min(height - bars - GameConst.notch, height - 2 * (GameConst.notch + CLOSE_OVERHANG));
  return room < view.height && height > 500 ? room / view.height : 1;
}

export function placeView(view: AView): void {
  if (view.viewInfo?.posType !== PopPosEnum.Center) return;
  const { width, height } = R.app.stage;
  const { MenuTopH, MenuBottomH } = AppConst;
  ATools.setAnchorCenter(view);
  const middle = modeOf(view) === PopEnum.Small ? MenuTopH + (height - MenuBottomH - MenuTopH) / 2 : height / 2;
  view.moveTo(width / 2, middle);
}

/** The pop-in animation of a window, with a slight overshoot. */
export function springUp(view: AView): void {
  const spring = { zoom: 0.7 };
  const update = () => {
    view.zoom = spring.zoom;
  };
  update();
  tweens.to(spring, { zoom: 1 }, 240, { ease: easing.back.out, update });
}
