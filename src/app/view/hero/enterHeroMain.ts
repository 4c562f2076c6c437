import { FuncUtils } from '#app/utils/FuncUtils';
import { GameConst } from '#client/GameConst';
import { DESIGN, easing, type Node, tweens } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import type { HeroMainView } from './HeroMainView';

const ENTRANCE_MS = 300;
const ease = easing.quad.out;
/** The buttons start this far beyond the edge. */
const BEYOND = 30;
/** From the lower edge. */
const ARROWS_TOP = 840;
/** The floating chat button's usual place, with its red point. */
const CHAT_TOP = 744;
const SIDE_BUTTONS_END = 490;

/** The hero page's entrance: its buttons slide in, and the lower half rises. */
export function enterHeroMain(view: HeroMainView): void {
  slideButtons(view);
  raisePanel(view);
}

function slideButtons({ btn_growth, btn_lock, btn_discuss, btn_share, btn_danmu, width }: HeroMainView): void {
  const { FuncOpen, FuncBtnShow } = FuncUtils;
  slideIn(width, [
    [btn_growth, FuncOpen(EFuncType.HeroGrowth)],
    [btn_lock, true],
    [btn_discuss, FuncBtnShow(EFuncType.HeroDiscuss)],
    [btn_share, FuncBtnShow(EFuncType.HeroShare)],
    [btn_danmu, FuncBtnShow(EFuncType.HeroDiscussDanMu)],
  ]);
}

/** Slides in the side buttons that are shown; they leave no gaps. */
export function slideIn(width: number, buttons: readonly [Node, boolean][]): void {
  const places = buttons.map(([button]) => button.y);
  for (const [button, isShown] of buttons) button.active = isShown;
  for (const [i, [button]] of buttons.filter(([, isShown]) => isShown).entries()) {
    const { x } = button;
    button.moveTo(width + BEYOND, places[i]);
    tweens.to(button, { x }, ENTRANCE_MS, { delay: 200 + 100 * i, ease });
  }
}

/** The right arrow stands below the side buttons or, where a low stage has no room there, beside them. */
export function placeRightArrow({ btn_right, height }: Node & Pick<HeroMainView, 'btn_right'>): void {
  const hasRoomBelow = height - ARROWS_TOP > GameConst.notch + SIDE_BUTTONS_END;
  btn_right.right = hasRoomBelow ? 8 : 84;
}

/** The side buttons shrink on a low stage, where the floating chat button would cover the lowest one. */
export function fitSide({ box_side, height }: HeroMainView): void {
  box_side.setScale(Math.min(1, (height - CHAT_TOP) / SIDE_BUTTONS_END));
}

/** The model is larger here than on other screens, but a low stage has less room between its feet and the stars. */
export const zoomIn = ({ height }: Node): number => 1.06 * Math.min(1, height / DESIGN.height);

export function raisePanel(
  view: Node & Pick<HeroMainView, 'box_bottom' | 'box_content' | 'btn_attr' | 'upgradeView'>,
): void {
  const { box_bottom, box_content, btn_attr, upgradeView } = view;
  const { y: contentY } = box_content;
  Object.assign(box_content, { y: contentY + 50, alpha: 0 });
  tweens.to(box_content, { y: contentY, alpha: 1 }, ENTRANCE_MS, { delay: ENTRANCE_MS, ease });
  btn_attr.zoom = 0;
  btn_attr.rotation = -720;
  tweens.to(btn_attr, { zoom: 1, rotation: 0 }, ENTRANCE_MS, { delay: ENTRANCE_MS, ease });

  const { y } = box_bottom;
  Object.assign(box_bottom, { y: view.height, alpha: 0 });
  upgradeView.hideSkillIcon();
  const done = () => upgradeView.playSkillAni();
  tweens.to(box_bottom, { y, alpha: 1 }, ENTRANCE_MS, { ease, done });
}
