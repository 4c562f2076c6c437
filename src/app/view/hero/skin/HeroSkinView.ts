import { MsgTips } from '#app/components/pop/MsgTips';
import type { HeroInfo } from '#app/data/HeroData';
import { HeroSkinData } from '#app/data/HeroSkinData';
import { HeroModel } from '#app/model/HeroModel';
import { sayError } from '#core/common/log';
import { AComponent } from '#core/component/AComponent';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import type { NotificationName } from '#core/notifications';
import { R } from '#core/R';
import { ATools } from '#core/utils/ATools';
import { PathMgr } from '#core/utils/PathMgr';
import type { Pointer } from '#engine';
import { tweens } from '#engine';
import { ButtonState } from '#enums/ComEnums';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { HeroNav } from '#enums/event/HeroNav';
import { ProtoDef } from '#enums/ProtoDef';
import type { Nodes } from '#generated/nodes';
import { HeroSkinListItem, type SkinChoice } from './HeroSkinListItem';
import { lookAtSkin } from './lookAtSkin';

export interface HeroSkinView extends Nodes<'hero/HeroSkin'> {}

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.HeroTopBar]: { funType: EFuncType };
  }
}

const TEXT_WEAR = 2300002;
const TEXT_TAKE_OFF = 2300003;
const TEXT_NOT_WORN = 2021014;

const CELL_STEP = 204;
const REST_X = 120;
const CENTRE_SCALE = 1.5;
const MOVE_MS = 300;
const REQUESTS = [ProtoDef.onGuiseWearReq_1313002, ProtoDef.onGuiseTakeOffReq_1313003, ProtoDef.onGuiseHideReq_1313004];
/** A finger that travels this far swipes. */
const SWIPE = 30;

/** The skin tab of the hero's page: a carousel of the hero's skins. */
export class HeroSkinView extends AComponent {
  /** Whether the hero's look has changed here. */
  isHeroSkinSucc = false;
  private hero: HeroInfo | null = null;
  private cells: HeroSkinListItem[] = [];
  private centre = 0;
  private pressX: number | null = null;

  protected override onCreate(): void {
    const { box_carousel: carousel } = this;
    carousel.on('down', this, (pointer: Pointer) => {
      this.pressX = this.fromCentre(pointer);
    });
    carousel.on('up', this, this.onRelease);
    this.btn_wear.on('click', this, this.onWear);
    this.img_see.on('click', this, this.onEye);
    for (const id of REQUESTS) this.whenDone(id, isLost => isLost && R.notifyView(HeroNav.showHideSkin));
  }

  override onRefresh(): void {
    this.showAtRest();
  }

  updateTopBar(): void {
    R.notifyView(EEvent.HeroTopBar, { funType: EFuncType.HeroSkin });
  }

  setData(hero: HeroInfo): void {
    const isOther = hero.id !== this.hero?.id;
    this.hero = hero;
    const { box_strip } = this;
    for (const cell of this.cells) cell.destroy();
    const choices = choicesOf(hero);
    this.cells = choices.map((_, i) => {
      const cell = box_strip.addChild(new HeroSkinListItem());
      ATools.setAnchorCenter(cell);
      return cell.moveTo(CELL_STEP * i, 0);
    });
    // After a look at another tab the player finds the skin that they were looking at.
    if (isOther && hero.guiseId) this.centre = choices.findIndex(({ useSkinId }) => useSkinId);
    if (!choices[this.centre]) this.centre = 0;
    this.showAtRest();
    R.notifyView(HeroNav.showHideSkin);

    const free = HeroSkinData.getSkinList(hero.cardId, true, false) ?? [];
    if (free.some(({ isNew }) => isNew)) HeroModel.LookGuiseReq_1313006(free.map(({ id }) => id));
  }

  override getObservers(): NotificationName[] {
    return [HeroNav.hero_1313002, HeroNav.hero_1313003, HeroNav.hero_1313004, HeroNav.hero_1313051];
  }

  override handleMessage(name: string): void {
    if (name !== HeroNav.hero_1313051) {
      this.isHeroSkinSucc = true;
      this.showAtRest();
    }
    if (name === HeroNav.hero_1313002) {
      R.notifyView(HeroNav.onHeroSkinWearSucc);
    }
    if (name === HeroNav.hero_1313003) R.notifyView(HeroNav.onHeroSkinTakeOffSucc);
    if (name === HeroNav.hero_1313004) R.notifyView(HeroNav.showHideSkin);
    R.notifyView(EEvent.RedCheck, { key: EFuncType.HeroSkin });
  }

  private get choice(): SkinChoice | undefined {
    const choice = this.cells[this.centre]?.itemData;
    if (!choice) sayError('no skin at', this.centre);
    return choice;
  }

  private showAtRest(): void {
    if (!this.hero) return;
    tweens.clearAll(this.box_strip);
    this.box_strip.x = REST_X - CELL_STEP * this.centre;
    for (const [i, choice] of choicesOf(this.hero).entries()) {
      this.cells[i].updateCell(choice);
      this.cells[i].zoomTo(i === this.centre ? CENTRE_SCALE : 1);
    }
    const { choice, btn_wear } = this;
    if (!choice) return;
    const { skinId, useSkinId, freeSkinId } = choice;
    btn_wear.visible = this.lbl_name.visible = true;
    this.lbl_name.text = L.getLan(C.HeroSkinCfg[skinId]!.nameId);
    btn_wear.lan = useSkinId ? TEXT_TAKE_OFF : TEXT_WEAR;
    btn_wear.currentState = useSkinId ? ButtonState.Red : freeSkinId ? ButtonState.Yellow : ButtonState.Gray;
    btn_wear.mouseEnabled = Boolean(useSkinId || freeSkinId);
    this.img_see.visible = useSkinId !== 0;
    this.img_see.src = PathMgr.getComUiPath(this.hero.guiseShow ? 'com_see' : 'com_see1');
  }

  private fromCentre({ x, y }: Pointer): number {
    return this.box_carousel.fromStage(x, y).x - this.box_carousel.width / 2;
  }

  private onRelease(pointer: Pointer): void {
    const from = this.pressX;
    this.pressX = null;
    if (from === null) return;
    const to = this.fromCentre(pointer);
    const area = areaOf(from);
    const staysInArea = area === areaOf(to);
    if (staysInArea && area) this.move(area);
    else if (!staysInArea || Math.abs(to - from) >= SWIPE) this.move(to > from ? -1 : 1);
    else if (this.choice) lookAtSkin(this.choice.skinId);
  }

  private move(step: number): void {
    const next = this.cells[this.centre + step];
    if (!next) return;
    this.cells[this.centre].zoomTo(1, MOVE_MS);
    next.zoomTo(CENTRE_SCALE, MOVE_MS);
    this.centre += step;
    this.btn_wear.visible = this.lbl_name.visible = false;
    tweens.clearAll(this.box_strip);
    tweens.to(this.box_strip, { x: REST_X - CELL_STEP * this.centre }, MOVE_MS, { done: () => this.showAtRest() });
  }

  private onWear(): void {
    const { heroId = 0, useSkinId, freeSkinId } = this.choice ?? {};
    if (useSkinId) HeroModel.GuiseTakeOffReq_1313003(useSkinId, heroId);
    else if (freeSkinId) HeroModel.GuiseWearReq_1313002(freeSkinId, heroId);
  }

  private onEye(): void {
    if (this.hero?.guiseId) HeroModel.GuiseHideReq_1313004(this.hero.id, !this.hero.guiseShow);
    else MsgTips.tipsError2Tag(TEXT_NOT_WORN);
  }
}

/** -1 left of the centred card, 0 on it, 1 right of it. */
const areaOf = (x: number): number => (Math.abs(x) > CELL_STEP / 2 ? Math.sign(x) : 0);

const choicesOf = ({ id, heroId }: HeroInfo): SkinChoice[] =>
  HeroSkinData.getSkinIdListByHeroId(heroId).map(skinId => {
    const useSkinId = HeroSkinData.checkUseSkinId(skinId, id);
    return { heroId: id, skinId, useSkinId, freeSkinId: useSkinId ? 0 : HeroSkinData.getFreeSkinId(skinId) };
  });
