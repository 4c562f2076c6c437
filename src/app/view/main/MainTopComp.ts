import { DayLimitData } from '#app/data/DayLimitData';
import { ItemData } from '#app/data/ItemData';
import { RoleData } from '#app/data/RoleData';
import { RoleSetData } from '#app/data/RoleSetData';
import { VipData } from '#app/data/VipData';
import { ItemModel } from '#app/model/ItemModel';
import { ShareModel } from '#app/model/ShareModel';
import { AUtils } from '#app/utils/AUtils';
import { FuncUtils } from '#app/utils/FuncUtils';
import { GameConst } from '#client/GameConst';
import { AView } from '#core/base/AView';
import { C } from '#core/config/C';
import { OpeningRequests } from '#core/net/OpeningRequests';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { TimeUtils } from '#core/utils/TimeUtils';
import { type Point, timers } from '#engine';
import { HeadClickType } from '#enums/common';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { Nodes } from '#generated/nodes';
import type { Drops } from './flyDrops';

export interface MainTopComp extends Nodes<'a__main/MainTopComp'> {}

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.HangUpDrop2]: Drops;
  }
}

/** Props that came into the bag. */
interface Gained {
  isAdd?: boolean;
  list?: { propId: number; num: number }[];
}

const FOR_EVER = -1;
/** How far the dark ground reaches: to the upper edge of the stage, also beside a camera. */
const SHADE = { above: 60, below: 190 };
/** Milliseconds between checks for an expired head or frame. */
const WATCH_MS = 5000;

/** The top bar over the city and the campaign: the player's head and currencies. */
export class MainTopComp extends AView {
  override $viewName = 'MainTopComp';

  protected override reactions(): Reactions {
    return {
      [EEvent.Resize]: () => this.onResize(),
      [EEvent.MainTopUpVisible]: on => this.show(on),
      [EEvent.MainTopUpRole]: () => this.onVip(),
      [EEvent.msgVipDataUpdate]: () => this.onVip(),
      [EEvent.VipUp]: () => this.showVipRed(),
      [EEvent.msgDrawVipTaskRew]: () => this.showVipRed(),
      [EEvent.msgDrawVipRew]: () => this.showVipRed(),
      [EEvent.msgVipData]: () => this.showVipRed(),
      [EEvent.RoleModifyBorderSucc]: () => this.showRole(),
      [EEvent.UpdateHeadFrame]: () => this.showGrantedFrame(),
      [EEvent.UpdateRolePower]: () => this.showPower(),
      [EEvent.HangUpDrop1]: starts => this.leadDrops(starts),
      [ItemModel.ItemChange]: change => this.onItems(change),
    };
  }

  /** The guide points at it. */
  get vipNode(): MainTopComp['m_pVipBtn'] {
    return this.m_pVipBtn;
  }

  // --- Opening and layout ------------------------------------------------------------------

  /** Tall phones have a camera at the top. */
  override onResize(): void {
    this.y = GameConst.mainNotch;
    const above = Math.max(this.y, SHADE.above);
    Object.assign(this.img_shade, { y: -above, height: above + SHADE.below });
  }

  override doOpen(): void {
    this.onResize();
    R.app.menuLayer.addChild(this);
  }

  protected override onCreate(): void {
    this.onVip();
    this.showPower();
    this.m_pVipBtn.on('click', this, () => FuncUtils.jumpByFunId(EFuncType.Vip));
    // Here a tap opens the player's own settings, not the card that others see.
    this.myHead.cusClick = HeadClickType.NONE;
    this.myHead.on('click', this, () => R.notifyView(EEvent.RoleBaseView));
    this.showGrantedFrame();
    if (!RoleData.isNewRole) OpeningRequests.sendOnce(() => ShareModel.autoBindShareCode());
    this.layOut();
    this.m_pCoinList.setCoinFun(EFuncType.MainCity);
    this.headRed.setKey(EFuncType.ChangeHead);
  }

  /** The mini-game host has buttons of its own at the right. */
  private layOut(): void {
    const isWx = GameConst.isClient(GameConst.ClientEnum.Wx);
    const { NameBg, topBg, m_pCoinList, m_pVipBtn, node_power } = this;
    NameBg.visible = !isWx;
    topBg.src = PathMgr.getRes(`a__mainMenu/${isWx ? 'topBg1' : 'resBg1'}.png`);
    if (isWx) {
      topBg.resize(220, 45);
      m_pCoinList.moveTo(135, 58);
      m_pVipBtn.moveTo(340, 30);
      node_power.moveTo(400, 10);
    } else {
      topBg.resize(610, 49);
      m_pCoinList.moveTo(300, 0);
      m_pVipBtn.moveTo(176, 86);
    }
  }

  private show(on: boolean): void {
    this.visible = on;
  }

  // --- The player --------------------------------------------------------------------------

  private showRole(): void {
    this.m_pNameLbl.text = RoleData.nick;
    this.showHead();
    this.showFrame();
    this.m_pVipLv.text = RoleData.vipLv;
    this.img_vip.src = PathMgr.getVipIcon(RoleData.vipLv);
    this.m_pVipBtn.setScale(RoleData.vipLv > 13 ? 0.7 : 0.8);
    this.m_pVipBtn.visible = FuncUtils.FuncBtnShow(EFuncType.Vip);
    this.watchHead();
    this.watchFrame();
  }

  private showHead(): void {
    this.myHead.setHead(RoleSetData.getHead(), RoleData.level, RoleData.nick, RoleData.rid);
  }
  private showFrame(): void {
    this.myHead.setHeadFrameId(RoleSetData.getFrame());
  }

  private showGrantedFrame(): void {
    if (RoleData.showHeadFrame) this.myHead.setHeadFrameId(RoleData.headFrame);
  }

  private showPower(): void {
    this.lbl_power.text = AUtils.numberFormat(RoleData.power);
  }

  private onVip(): void {
    this.showRole();
    this.showVipRed();
  }

  private showVipRed(): void {
    this.redPoint.visible = VipData.isRedPoint();
  }

  // --- Heads and frames that run out -------------------------------------------------------

  private watchHead(): void {
    const limited = RoleData.msgLimitHead;
    const runs = limited !== undefined && limited.head === RoleData.head && limited.endTime > TimeUtils.getServerTime();
    if (runs) timers.loop(WATCH_MS, this, this.checkHead);
    else timers.clear(this, this.checkHead);
  }

  private checkHead(): void {
    if ((RoleData.msgLimitHead?.endTime ?? 0) > TimeUtils.getServerTime()) return;
    timers.clear(this, this.checkHead);
    this.showHead();
  }

  private watchFrame(): void {
    const row = C.HeadBoxCfg[RoleSetData.getFrame()];
    const runs = row !== undefined && row.time !== FOR_EVER && this.frameEnd >= TimeUtils.getServerTime();
    if (runs) timers.loop(WATCH_MS, this, this.checkFrame);
    else timers.clear(this, this.checkFrame);
  }

  private get frameEnd(): number {
    return RoleData.msgFrame?.endTime ?? 0;
  }

  private checkFrame(): void {
    if (this.frameEnd >= TimeUtils.getServerTime()) return;
    timers.clear(this, this.checkFrame);
    this.showFrame();
  }

  // --- What the player gains ---------------------------------------------------------------

  private onItems({ isAdd, list = [] }: Gained = {}): void {
    if (isAdd && list.some(isNewFrame)) DayLimitData.setDayLimit(EFuncType.HeadBorder, 0, 0, 0, true);
    for (const key of [EFuncType.ChangeHead, EFuncType.HeadBorder])
      R.notifyView(EEvent.RedCheck, { key, isAll: false });
  }

  /** Posts the gold counter's position for the flying idle rewards. */
  private leadDrops(starts: Record<number, Point>): void {
    const counter = this.m_pCoinList.coins.find(({ coinInfo }) => coinInfo?.attr === RoleAttrEnum.Gold);
    if (counter) R.notifyView(EEvent.HangUpDrop2, { ...starts, p2: counter.img_icon.toStage() });
  }
}

/** The first copy of a prop that brings a frame which the player does not have. */
function isNewFrame({ propId, num }: { propId: number; num: number }): boolean {
  const frame = C.PropCfg[propId]?.value[0]?.id;
  if (!C.HeadBoxCfg[frame] || RoleSetData.activeBorders.some(({ id }) => id === frame)) return false;
  return ItemData.getPropNum(propId) === num;
}
