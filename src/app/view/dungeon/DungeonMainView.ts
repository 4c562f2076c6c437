import { MsgTips } from '#app/components/pop/MsgTips';
import { BattleData } from '#app/data/BattleData';
import { BattleSetData } from '#app/data/BattleSetData';
import { DungeonData } from '#app/data/DungeonData';
import { DungeonModel } from '#app/model/DungeonModel';
import { ItemModel } from '#app/model/ItemModel';
import { AView } from '#core/base/AView';
import { alog } from '#core/common/log';
import { GameRuleType } from '#core/config/GameRulesConfig';
import { L } from '#core/config/L';
import { OpeningRequests } from '#core/net/OpeningRequests';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { ATools } from '#core/utils/ATools';
import { LocalData } from '#core/utils/LocalData';
import { TimeUtils } from '#core/utils/TimeUtils';
import { ViewMgr } from '#core/view/ViewMgr';
import { easing, middleOf, type Node, type Point, timers, tweens } from '#engine';
import { BattleType } from '#enums/battle';
import { EComViewName, EItemId } from '#enums/common';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { EAwardTitileType, RewardType } from '#enums/RewardType';
import type { Reply } from '#formats/messages';
import type { Nodes } from '#generated/nodes';
import type { DungeonBigItem } from './DungeonBigItem';
import { DungeonEvents, type LevelEvents } from './DungeonEvents';
import { DungeonFighters } from './DungeonFighters';
import type { DungeonItemIcon } from './DungeonItemIcon';
import { SupplyEffects } from './SupplyEffects';
import { LEVEL_REQUESTS, useAllTokens } from './supplies';
import { levelKindOf, showHeldReward } from './templeUi';

export interface DungeonMainView extends Nodes<'dungeon/DungeonMainView'> {}

type SupplyPush = Reply<ProtoDef.DungeonUpdateRetainHeroResp>;

const TEXT_CLOSED_TITLE = 1091028;
const TEXT_LEVEL = 1170014;
const TEXT_OPENS_IN = 1170017;
const TEXT_HERO_CHANGED = 1170018;
const TEXT_UNTIL_CLOSING = 1170027;
const TEXT_SKIP = 1170028;
const TEXT_ALL_DEAD = 1170031;
const TEXT_RESTING = 1170032;
const TEXT_UNTIL_OPENING = 1170033;

const ITEM_LIST = [EItemId.ITEM_11034, EItemId.ITEM_11035, EItemId.ITEM_11036];
const LONG_TITLE = 8;
const TICK_MS = 1000;
const ENTRANCE = { delay: 300, ms: 500 };

/** The blood temple: one hero against the guards of a level, or the time until it opens. */
export class DungeonMainView extends AView {
  override $viewName: string = EComViewName.DungeonView;

  private fighters!: DungeonFighters;
  private effects!: SupplyEffects;
  private readonly events = new DungeonEvents();
  /** What the last level brought, until its battle or its reward popup has closed. */
  private fought: { fightData: LevelEvents; lastPos: number } | null = null;
  /** Whether the layout is that of a running cycle. */
  private isRunning = false;

  protected override reactions(): Reactions {
    return {
      [EEvent.DungeonUpHero_Update]: () => this.onHeroPicked(),
      [EEvent.DungeonView_Update]: push => this.onSupplyUsed(push),
      [EEvent.DungeonFight_Update]: fought => {
        this.fought = fought;
        this.showAll();
      },
      [EEvent.Battle_BattleClose]: () => this.workOffFight(),
      [EEvent.AwardTips_Close]: ({ type }) => {
        this.effects.unlock();
        if (type === RewardType.DUNGEON_SHOP) this.events.next();
        else this.workOffFight();
      },
      [ItemModel.ItemChange]: () => this.showSupplies(),
      [EEvent.DungeonBuissEvent_Reset]: () => this.events.onMerchantReply(),
      [EEvent.DungeonUseItem_Sk]: propId => this.flySupply(propId),
      [EEvent.Dungeon_Update]: () => this.showAll(),
      [EEvent.Dungeon_handleEvent2]: () => this.events.next(),
      [EEvent.DungeonReward_Update]: () => this.showTargetRed(),
    };
  }

  protected override onCreate(): void {
    this.fighters = new DungeonFighters(this.box_scene, this.point_hero, this.point_monster);

    this.showBack();
    // The fight button stands on the back button's bar.
    this.addChild(this.box_bottom);
    this.effects = this.addChild(new SupplyEffects());
    this.keepBelowNotch(this.box_top);
    this.red_shop.setKey(DungeonData.shopRedKey);
    this.bindTaps();
    this.bindSkipBox();
    this.showAll();
    ATools.loop(TICK_MS, this, this.tick);
    this.playEntrance();
    // The reward popup must open over this screen, which is not on the view stack yet.
    timers.frameOnce(1, this, showHeldReward, ['dungeonAutoSweep', EAwardTitileType.Sweep]);
    if (!this.isRunning) return;
    OpeningRequests.record(() => DungeonModel.ReqDungeonEnterInfo());
    DungeonModel.ReqDungeonMerchant(false);
    useAllTokens();
  }

  override onResizeAfter(): void {
    this.fighters.place();
  }

  protected override doDestroy(): void {
    DungeonData.resetUseItemId();
  }

  override toDestroy(): void {
    this.fighters.destroy();
  }

  private get heroCells(): DungeonBigItem[] {
    return [this.hero1, this.hero2, this.hero3, this.hero4];
  }

  private get supplySlots(): DungeonItemIcon[] {
    return [this.btn_11034, this.btn_11035, this.btn_11036];
  }

  private bindTaps(): void {
    const whileRunning = (button: Node, act: () => void) =>
      button.on('click', this, () => (DungeonData.getDungeonOpen() ? act() : alog('已结束')));
    whileRunning(this.btn_fight, () => this.fight());
    whileRunning(this.btn_rank, () => R.notifyView(EEvent.DungeonRankView_Open));
    whileRunning(this.btn_reward, () => R.notifyView(EEvent.DungeonRewardView_Open));
    whileRunning(this.btn_shop, () => R.notifyView(EEvent.DungeonShopView_Open));
    whileRunning(this.box_monster, () => {
      if (!DungeonData.getPassAllLevel() && !DungeonData.getIsAllDie()) R.notifyView(EEvent.DungeonMonsterView_Open);
    });
    for (const [i, cell] of this.heroCells.entries()) whileRunning(cell, () => this.pickHero(i));
    this.btn_help.on('click', this, () => R.notifyView(EEvent.RulesView, GameRuleType.Dungeon));
    for (const button of [this.btn_fight, this.btn_11036]) this.dimWhileWaiting(button, ...LEVEL_REQUESTS);
    this.onNoReply(ProtoDef.DungeonUPHeroReq, () => this.showParty());
    // The next update of the monsters isn't the poison's answer then.
    this.onNoReply(ProtoDef.onUseProp, DungeonData.resetUseItemId);
    this.onNoReply(ProtoDef.DungeonMerchantReq, () => this.events.onNoMerchant());
    this.onNoReply(ProtoDef.DungeonBuyTempleShopReq, () => this.events.next());
  }

  private bindSkipBox(): void {
    const { check_skip } = this;
    const handOn = () => BattleSetData.saveBattleSkip(BattleType.DUNGEON, check_skip.check);
    check_skip.text = L.getLan(TEXT_SKIP);
    check_skip.textColor = '#fffdf5';
    check_skip.check = Boolean(Number(LocalData.getData(DungeonData.SkipKey)));
    check_skip.setCheckCallback(this, () => {
      handOn();
      LocalData.setData(DungeonData.SkipKey, Number(check_skip.check));
    });
    handOn();
  }

  private playEntrance(): void {
    const { box_level, box_bottom } = this;
    const { delay, ms } = ENTRANCE;
    box_level.y = -box_level.height - this.box_top.y;
    tweens.to(box_level, { y: 0 }, ms, { delay, ease: easing.elastic.out });
    Object.assign(box_bottom, { bottom: -100, alpha: 0 });
    tweens.to(box_bottom, { bottom: 25, alpha: 1 }, ms, { delay, ease: easing.back.out });
  }

  // --- What is shown -----------------------------------------------------------------------

  private showAll(): void {
    this.isRunning = DungeonData.getDungeonOpen();
    const { isRunning } = this;
    const canFight = isRunning && !DungeonData.getIsAllDie();
    this.box_bottom.visible = this.box_buttons.visible = isRunning;
    this.box_supplies.visible = this.com_buff.visible = this.check_skip.visible = this.btn_fight.visible = canFight;
    this.lbl_rest.visible = this.box_flag.visible = !canFight;
    this.lbl_flag.text = L.getLan(isRunning ? TEXT_ALL_DEAD : TEXT_RESTING);
    this.lbl_timeName.text = L.getLan(isRunning ? TEXT_UNTIL_CLOSING : TEXT_UNTIL_OPENING);
    this.showTitle();
    this.showSupplies();
    this.showParty();
    this.showTargetRed();
    this.com_buff.updateBuff();
    if (canFight) this.fighters.showBoth();
    else this.fighters.removeBoth();
  }

  private showTitle(): void {
    const level = DungeonData.getCurLvCfg();
    const levelTitle = level ? `${levelKindOf(level.id)}:${L.getLanFM(TEXT_LEVEL, level.id)}` : '';
    const title = this.isRunning ? levelTitle : L.getLan(TEXT_CLOSED_TITLE);
    this.lbl_title.text = title;
    this.lbl_title.fontSize = title.length > LONG_TITLE ? 22 : 30;
  }

  private showSupplies(): void {
    for (const [i, slot] of this.supplySlots.entries()) slot.setItemId(ITEM_LIST[i]);
  }

  private showParty(): void {
    const party = DungeonData.getOnStageHeros();
    for (const [i, cell] of this.heroCells.entries()) {
      cell.visible = i < party.length;
      cell.img_line.visible = i < party.length - 1;
      if (cell.visible) cell.setData(party[i], party[i].grid === DungeonData.getCurHeroPos());
    }
  }

  private showTargetRed(): void {
    this.img_rewardRed.visible = DungeonData.getTargets().some(({ needTimes }) => DungeonData.canClaim(needTimes));
  }

  private tick(): void {
    if (this.isRunning && !DungeonData.getDungeonOpen()) {
      OpeningRequests.forget(this);
      this.showAll();
    }
    const untilClosing = DungeonData.getEndTime() - TimeUtils.getServerTime();
    const untilOpening = DungeonData.getCloseEndDiffTime();
    if (this.isRunning) this.lbl_time.text = TimeUtils.format2(untilClosing, true);
    else this.lbl_time.text = untilOpening > 0 ? L.getLanFM(TEXT_OPENS_IN, TimeUtils.format2(untilOpening, true)) : '';
    this.lbl_timeName.visible = this.lbl_time.text !== '';
  }

  // --- Heroes and fights -------------------------------------------------------------------

  private pickHero(index: number): void {
    const unit = DungeonData.getOnStageHeros()[index];
    if (DungeonData.checkHeroDie(unit)) {
      MsgTips.tipsError('英雄已阵亡');
      return;
    }
    for (const [i, cell] of this.heroCells.entries()) cell.setSelect(i === index);
    if (unit.grid !== DungeonData.getCurHeroPos()) DungeonModel.ReqDungeonUPHero(unit.grid);
  }

  private onHeroPicked(): void {
    this.showParty();
    this.fighters.showHero();
  }

  private fight(): void {
    // Between a fight's reply and its battle screen, another fight would drop the first one's events.
    const isBattleComing = this.fought && BattleData.battleList.length;
    if (this.effects.isPlayItemEff || isBattleComing) return;
    DungeonModel.ReqDungeonFight(this.check_skip.check);
  }

  private workOffFight(): void {
    if (!this.fought) return;
    const { fightData, lastPos } = this.fought;
    this.fought = null;
    this.events.start(fightData);
    const isReplaced = lastPos !== -1 && lastPos !== DungeonData.getCurHeroPos();
    if (isReplaced && !DungeonData.getIsAllDie()) MsgTips.tipsError2Tag(TEXT_HERO_CHANGED);
  }

  // --- Supplies ----------------------------------------------------------------------------

  private onSupplyUsed(push: SupplyPush): void {
    if (!push.isEnermy) {
      this.showAll();
      return;
    }
    const isPoison = DungeonData.useItemId === EItemId.ITEM_11036;
    DungeonData.resetUseItemId();
    if (isPoison)
      this.effects.playPoison(this.btn_11036, this.fighters, () => {
        if (!this.showPassed(push)) this.effects.unlock();
      });
    // After a reconnect, and as the shop opens, the server names a level's events again. They may be on the screen, or
    // follow the poison's effect or a running battle.
    else if (!this.fought && !this.effects.isPlayItemEff && ViewMgr.view === this) this.showPassed(push);
  }

  /** True when a pass-level reward shows. */
  private showPassed(push: SupplyPush): boolean {
    this.showAll();
    const hasReward = showHeldReward('dungeonPasslvData');
    // A merchant or the cards would cover the reward, so they wait for its popup to close.
    if (hasReward) this.fought = { fightData: push, lastPos: -1 };
    else this.events.start(push);
    return hasReward;
  }

  private flySupply(propId: number): void {
    this.effects.unlock();
    const slot = this.supplySlots[ITEM_LIST.indexOf(propId)];
    const overHero: Point = this.point_hero.toStage(0, -100);
    if (slot) this.effects.playSupply(middleOf(slot), overHero);
    else this.effects.playSupply(middleOf(this), middleOf(this.btn_shop));
  }
}
