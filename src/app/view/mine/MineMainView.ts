import { MsgTips } from '#app/components/pop/MsgTips';
import { BattleSetData } from '#app/data/BattleSetData';
import { MineConfig } from '#app/data/MineConfig';
import { MineData } from '#app/data/MineData';
import { MineTeamData } from '#app/data/MineTeamData';
import { hideTeamIcon, MineModel } from '#app/model/MineModel';
import { GameConst } from '#client/GameConst';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import { ServiceBuilder } from '#core/net/ServiceBuilder';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { ViewMgr } from '#core/view/ViewMgr';
import { DESIGN, easing, Skeleton, tweens } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import { FormationType } from '#enums/formation';
import { ProtoDef } from '#enums/ProtoDef';
import type { Nodes } from '#generated/nodes';
import { MineBarrageComp } from './comp/team/MineBarrageComp';
import { MineChatComp } from './comp/team/MineChatComp';
import { openRules, openShop, shopName, TEXT_NO_HERO, TEXT_NOT_FULL } from './shared';

export interface MineMainView extends Nodes<'mine/MineMainView'> {}

const TEXT_MAP = 1150096;
const SLOTS = [1, 2, 3, 4, 5, 6, 7] as const;
const TEAM_BUTTON_OFFSET = 200;
const DRAWER_MS = 500;
/** The part of the arrow button that lies over the drawer's edge is this much less than its width. */
const ARROW_OVERHANG = 30;

/** On a stage of the design's height. */
const ROOM_BELOW_MINES = 143;

/** A map of seven mines, in either mode. */
export class MineMainView extends AView {
  /** The layout is built for one mode. */
  readonly isTeamMap = MineTeamData.isTeamMine();
  private barrage?: MineBarrageComp;
  private drawer?: MineChatComp;
  private isDrawerMoving = false;
  /** The connection was lost while another screen covered the team map. */
  private isOutdated = false;

  protected override onCreate(): void {
    this.showBack();
    this.addChild(this.box_foot);
    this.keepBelowNotch(this.box_top);
    this.box_fog.addChild(new Skeleton(PathMgr.getDragonbone('MineFog'))).play('1', true);
    MineTeamData.chatCompOpen = false;
    this.lbl_shop.text = shopName();
    this.btn_shop.on('click', this, openShop);
    this.btn_rules.on('click', this, openRules);
    this.btn_records.on('click', this, () => R.notifyView(EEvent.Mine_BattleLogsOpen));
    this.btn_refresh.on('click', this, () => this.com_refresh.play(requestNewMap));
    if (this.isTeamMap) {
      this.buildTeamParts();
      MineModel.ReqTeamMineBattleLog();
      ServiceBuilder.registerProxy(
        ProtoDef.MineTeamDataResp,
        message => message.getBody().team && this.updateTeamMap(),
        this,
      );
    } else {
      MineModel.ReqMineGetBattleLogs();
      MineModel.ReqMineData();
    }
  }

  /**
   * The map stands in the middle, or lower where the upper bar would reach the first mine. The last mine must have room,
   * and the background reach the upper edge.
   */
  override onResize(): void {
    const spare = (this.height - DESIGN.height) / 2;
    const hidden = (this.img_bg.height - this.height) / 2;
    const lower = Math.max(0, Math.min(GameConst.notch - spare, ROOM_BELOW_MINES + spare, hidden));
    for (const part of [this.img_bg, this.box_mines, this.box_fog]) part.centerY = lower;
  }

  override onRefresh(): void {
    if (this.isOutdated) this.updateTeamMap();
  }

  /** Follows a reconnect. The reply brings a covered map to the top, so that waits until the screen above has closed. */
  private updateTeamMap(): void {
    this.isOutdated = ViewMgr.isCovered(this);
    if (!this.isOutdated) MineModel.ReqTeamMineData();
  }

  /** Also when the team map's data arrives again. */
  override onShow(): void {
    if (!this.isTeamMap) return;
    hideTeamIcon();
    this.showMines();
  }

  /** A single map that closes because a team has arrived leaves that team alone. */
  override toDestroy(): void {
    if (this.isTeamMap) MineTeamData.clearTeamData();
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.Mine_Update]: () => this.showMines(),
      [EEvent.Mine_UserInfoUpdate]: () => this.showOccupations(),
      // One more mine can be held now.
      [EEvent.VipUp]: () => this.showOccupations(),
      [EEvent.Mine_BarrageUpdate]: entry => entry && this.barrage?.addBarrage(entry),
    };
  }

  private showMines(): void {
    for (const { id, gps, type } of MineConfig.getMapConfigs()) {
      const slot = SLOTS.find(n => n === gps);
      if (!slot) continue;
      this[`m_MineItem_${slot}`].setMineId(id);
      this[`m_MineCar_${slot}`].setMineId(id);
      this[`m_lblName_${slot}`].text = MineData.getMineName(type);
    }
    this.box_mines.visible = true;
    this.lbl_map.text = L.getLanFM(TEXT_MAP, MineData.getMineMapId());
    this.showOccupations();
  }

  private showOccupations(): void {
    this.m_OccupyInfo.updateMineInfo(MineData.getOccupyList());
  }

  // --- The team mode -----------------------------------------------------------------------

  private buildTeamParts(): void {
    this.box_team.visible = this.box_teamFoot.visible = true;
    Object.assign(this.box_team.addChild(this.btn_refresh), {
      centerX: -TEAM_BUTTON_OFFSET,
      bottom: this.btn_lineUp.bottom,
    });
    this.btn_team.on('click', this, () => R.notifyView(EEvent.Mine_TeamConfigViewOpen));
    this.btn_lineUp.on('click', this, changeDefence);
    this.btn_arrow.on('click', this, this.toggleDrawer);
    this.box_team.addChild(this.box_drawer);
    this.drawer = this.box_drawer.addChild(new MineChatComp());
    this.drawer.x = ARROW_OVERHANG;
    this.box_drawer.x = this.width - ARROW_OVERHANG;
    this.barrage = this.box_top.addChild(Object.assign(new MineBarrageComp(), { centerX: 0, y: this.box_top.height }));
  }

  private toggleDrawer(): void {
    if (this.isDrawerMoving) return;
    const isOpen = !MineTeamData.chatCompOpen;
    MineTeamData.chatCompOpen = isOpen;
    this.isDrawerMoving = true;
    const x = this.width - ARROW_OVERHANG - (isOpen ? this.drawer!.width : 0);
    const done = (): void => {
      this.isDrawerMoving = false;
      this.img_arrow.scaleX = isOpen ? -1 : 1;
      if (isOpen) this.drawer!.onRefresh();
    };
    tweens.to(this.box_drawer, { x }, DRAWER_MS, { ease: isOpen ? easing.circ.out : easing.circ.in, done });
  }
}

function requestNewMap(): void {
  if (MineTeamData.isTeamMine()) MineModel.ReqTeamRefreshMap();
  else MineModel.ReqMineRefreshMap();
}

function changeDefence(): void {
  const formationType = FormationType.MINE_TEAM_WAR_DEF;
  const cBack = (): void => {
    const { team, craftId } = BattleSetData.getBattleTeamData(formationType);
    if (!team.some(Boolean)) MsgTips.tipsError2Tag(TEXT_NO_HERO);
    else if (!team.every(Boolean)) MsgTips.tipsError2Tag(TEXT_NOT_FULL);
    else if (craftId || !MineTeamData.defenseTotemId) MineModel.ReqMineTeamUpdFightInfo([...team], craftId);
  };
  R.notifyView(EEvent.Battle_BattleSetView, { formationType, cBack });
}
