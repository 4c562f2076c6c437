import { Battle3DMgr } from '#app/battle/scene/Battle3DMgr';
import type { BaseList } from '#app/components/base/BaseList';
import { askToConfirm } from '#app/components/pop/askToConfirm';
import { ActivityData } from '#app/data/ActivityData';
import { BattleSetData } from '#app/data/BattleSetData';
import { HangUpData } from '#app/data/HangUpData';
import { RoleSetData } from '#app/data/RoleSetData';
import { FormationModel } from '#app/model/FormationModel';
import { HangUpModel } from '#app/model/HangUpModel';
import { FuncUtils } from '#app/utils/FuncUtils';
import { GameConst } from '#client/GameConst';
import { AView } from '#core/base/AView';
import { C } from '#core/config/C';
import { ConfigUtils } from '#core/config/ConfigUtils';
import { L } from '#core/config/L';
import { setting } from '#core/config/setting';
import type { Reactions } from '#core/notifications';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { ATools } from '#core/utils/ATools';
import { PathMgr } from '#core/utils/PathMgr';
import { TimeUtils } from '#core/utils/TimeUtils';
import { clamp, Image, type Node, Skeleton, timers, tweens } from '#engine';
import { EAcButtonPos as Slot } from '#enums/activity';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { FormationType } from '#enums/formation';
import { Setting } from '#enums/settings';
import { CHAPTER, STONES } from '#formats/chapter';
import { chapterOf, levelOf } from '#formats/stage';
import type { Nodes } from '#generated/nodes';
import { collect } from './collect';
import { EHangUpFight, fightState } from './fightState';
import type { HangUpItem } from './HangUpItem';
import { moveIdleHeroes } from './moveIdleHeroes';
import { HangUpScene } from './scene/HangUpScene';

export interface HangUpView extends Nodes<'a__hangUp/HangUp'> {}

const CAMPAIGN = FormationType.THRESHOLD_ATK;
/** The chosen stage stands so far down, as a share of the view: tall phones then show the whole climb. */
const CHOSEN_SHARE = 0.6;
const FADE_DISTANCE = 30;
/** The uppermost buttons stand this much below the main screen's bar. */
const TOP_BAR_GAP = 15;
/** The yield is redrawn during the first seconds of each idle unit. */
const REDRAW_SECONDS = 10;
const TEXT_LOW_YIELD = 3000048;

/** The pictures of a chapter: its icon, the field of the idle fight, the climb, and the field's edge before it. */
export function chapterPictures(chapter: number): string[] {
  const { res2, hangMap, mainMap } = C.MainLineCharCfg[chapter] ?? {};
  const address = (folder: string, file?: string) => (file ? PathMgr.getUnRes(`hangUp/${folder}/${file}`) : '');
  return [address('map', res2), address('hangMap', hangMap), address('hangMap', mainMap), address('brink', res2)];
}

/** The campaign: the way through a chapter, the idle fight below it, and the one button that leads on. */
export class HangUpView extends AView {
  override $viewName = 'HangUpView';
  private m_index = 0;
  private m_space = 0;
  private chest!: Skeleton;
  private walker: Skeleton | null = null;
  private fight: HangUpScene | null = null;
  private isLoud = true;
  /** How much of the map was shown before the stage changed its height. */
  private shownHeight = 0;
  /** What the stages and the button were drawn for. */
  private drawn = '';

  protected override reactions(): Reactions {
    return {
      [EEvent.refreshHu]: body => this.onRefresh(body),
      [EEvent.LevelUp]: () => this.onLevelUp(),
      [EEvent.HaUpdateMap]: () => this.updateFight(),
      [EEvent.MenuVisible]: on => this.setLoud(on),
      [FormationModel.SetUpdate]: body => this.onFormation(body),
      [FormationModel.SaveSucc]: body => this.onFormation(body),
      [EEvent.Activity_UpdateList]: () => this.fillLists(),
      [EEvent.UpdateRedPointByFunID]: func => this.fillListOf(ActivityData.getMainUIidByFuncId(func)),
      [EEvent.UpdateRedPointByMainID]: row => this.fillListOf(row),
      [EEvent.WalkMan]: from => this.walk(from),
    };
  }

  // --- Opening and layout ------------------------------------------------------------------

  protected override onCreate(): void {
    this.m_space = ConfigUtils.getGlobalInt(Setting.IdleUnitSeconds) ?? 1;
    this.chest = this.rewardBox.addChild(new Skeleton(PathMgr.getDragonbone('HangUpBox')));
    this.chest.moveTo(this.rewardBox.width / 2, this.rewardBox.height);
    this.btn_map.on('click', this, () => R.notifyView(EEvent.HangUpMap, { hangUp: false }));
    this.btn_fast.on('click', this, () => R.notifyView(EEvent.FastExp_Open));
    this.btn_group.on('click', this, () => R.notifyView(EEvent.StrongerView));
    this.panMap.on('scroll', this, this.fadeStages);
    for (const node of [this.rewardBox, this.hangUpOk]) node.on('click', this, collect);
    this.fightButton.btn_fight.on('click', this, this.onFightClick);
    this.expRedPoint.setKey(EFuncType.FastExp, isRed => this.wiggleFastButton(isRed));
    this.onResize();
    this.onLevelUp();
    this.onRefresh();
    ATools.loop(1000, this, this.onUpdate);
    if (!BattleSetData.getBattleTeamData(CAMPAIGN).team.length) FormationModel.getFormation(CAMPAIGN);
    Battle3DMgr.getIns().loadScene3d(this, this.onScene, HangUpScene, this.box_scene, 'battle/guaji');
  }

  override onResize(): void {
    const { width, height } = R.app.stage;
    const wasInSight = this.isChosenInSight();
    this.resize(width, height);
    this.topBox.top = Math.max(0, GameConst.mainNotch - TOP_BAR_GAP);
    this.btn_map.y = Math.max(500, height - 670);
    this.mapBox.height = Math.max(CHAPTER.height + CHAPTER.foot, this.panMap.height);
    this.shownHeight = this.panMap.height;
    this.fadeStages();
    if (wasInSight && !this.isChosenInSight()) {
      // Released after this jump, a held map would fly off.
      this.panMap.stopDrag();
      this.panMap.scrollBar.value = this.chosenScroll;
      this.fadeStages();
    }
    this.fight?.fitCamera();
  }

  // --- Drawing -----------------------------------------------------------------------------

  /** Earnings alone, unless the heroes or their player have come to another stage, or the player looks different. */
  override onRefresh(body?: { isReset?: boolean }): void {
    if (body?.isReset) HangUpData.selectId = HangUpData.curId;
    if (ports.battle.isInBattle) return;
    const { selectId, curId, maxId, maxHId, isPass, asked } = HangUpData;
    const look = [RoleSetData.getHead(), RoleSetData.getFrame()];
    const shown = [selectId, curId, maxId, maxHId, isPass, asked.stage, ...look].join();
    if (body?.isReset && shown === this.drawn) {
      this.showMoney();
      return;
    }
    this.drawn = shown;
    this.showChapter();
    this.showMoney();
    this.showFightButton();
    this.HUReward.refresh();
  }

  private showChapter(): void {
    const { chap, chapName } = HangUpData.selMainLine;
    [this.mapIcon.src, this.img_bg.src, this.topBg.src, this.brink.src] = chapterPictures(chap);
    this.lblName.text = L.getLan(chapName);
    for (const [i, entry] of HangUpData.getPassList().entries()) this.items[i]?.updataState(entry);
    this.showSteps();
    timers.frameOnce(1, this, this.scrollToChosen);
  }

  private get items(): HangUpItem[] {
    return Array.from({ length: STONES.length + 1 }, (_, i) => this[`item${i}` as 'item0']);
  }

  /** The way is gold as far as the player has come. */
  private showSteps(): void {
    const { maxId, selMainLine } = HangUpData;
    const won = selMainLine.chap < chapterOf(maxId) ? STONES.length : levelOf(maxId) - 1;
    const stones = selMainLine.chap > chapterOf(maxId) ? [] : STONES.slice(0, won).flat();
    while (this.steps.numChildren < stones.length) this.steps.addChild(new Image(PathMgr.getRes('a__hangUp/step.png')));
    for (const [i, step] of this.steps.children.entries()) {
      step.visible = i < stones.length;
      if (step.visible) step.moveTo(stones[i][0] - 9, stones[i][1] - 6);
    }
  }

  private get chosen(): HangUpItem | undefined {
    return this.items.find(({ myId }) => myId === HangUpData.selectId);
  }

  private scrollToChosen(): void {
    if (!this.chosen) return;
    this.fadeStages();
    this.panMap.scrollBar.tweenTo(this.chosenScroll, 300);
  }

  private get chosenScroll(): number {
    const above = this.mapBox.height - CHAPTER.height - CHAPTER.foot;
    return above + this.chosen!.y - this.chosen!.height - CHOSEN_SHARE * this.panMap.height;
  }

  /** Neither faded out nor behind the field's edge. */
  private isChosenInSight(): boolean {
    const { chosen } = this;
    if (!chosen?.alpha) return false;
    return chosen.toStage(0, chosen.height / 2).y < this.shownHeight - CHAPTER.foot;
  }

  /** A stage that scrolls to the header, its icon or the map button fades out instead of lying half under it. */
  private fadeStages(): void {
    const { btn_map, list_top } = this;
    const icon = list_top.toStage(0, 0);
    for (const item of this.items) {
      const { x, y } = item.toStage(0, 0);
      const isBelowIcon = list_top.array.length > 0 && x + item.width > icon.x;
      const isAboveButton = x < btn_map.x + btn_map.width;
      const room = Math.min(
        y - icon.y - (isBelowIcon ? list_top.height : 0),
        isAboveButton ? btn_map.y - y - item.height : FADE_DISTANCE,
      );
      item.alpha = clamp(0, 1, room / FADE_DISTANCE);
    }
  }

  /** A figure walks from a stage that its player has left. */
  private walk(from: HangUpItem): void {
    const to = this.chosen;
    if (!to) return;
    this.walker ??= this.stageBox.addChild(new Skeleton(PathMgr.getDragonbone('WalkMan')).play(0, true));
    const { walker } = this;
    tweens.clearAll(walker);
    walker.moveTo(from.x, from.y);
    walker.setScale(to.x < from.x ? -0.7 : 0.7, 0.7);
    const vanish = () => tweens.to(walker, { scaleX: 0, scaleY: 0 }, 300);
    tweens.to(walker, { x: to.x, y: to.y }, 2500, { done: vanish });
  }

  private showMoney(): void {
    const rate = HangUpData.getRewardRate();
    for (const [i, cell] of [this.money1, this.money2, this.money3].entries()) {
      const entry = rate[i];
      cell.visible = entry !== undefined;
      if (entry) cell.setIcon(entry.attr, entry.id, Math.max(0, entry.num));
    }
  }

  // --- The button --------------------------------------------------------------------------

  private showFightButton(): void {
    const now = fightState();
    // While the heroes are on their way, the button looks as before, but offers no fight for the stage that is won.
    if (now.state === EHangUpFight.Next && moveIdleHeroes(HangUpData.maxId)) this.fightButton.action = now.action;
    else this.fightButton.show(now);
  }

  private onFightClick(): void {
    const { selectId, maxId, maxHId } = HangUpData;
    const { action } = this.fightButton;
    if (action === EHangUpFight.Fight) R.notifyView(EEvent.HangUpSureView, { id: selectId });
    else if (action === EHangUpFight.Go) R.notifyView(EEvent.HangUpMap, { hangUp: true });
    else if (action === EHangUpFight.Next) HangUpModel.doHangUp(maxId);
    else if (action !== EHangUpFight.HangUp) return;
    else if (selectId === maxHId) HangUpModel.doHangUp(selectId);
    else {
      const confirmHandler = () => HangUpModel.doHangUp(selectId);
      askToConfirm(TEXT_LOW_YIELD, confirmHandler, { hideTitle: true });
    }
  }

  // --- The chest ---------------------------------------------------------------------------

  /** Every second, also while another page is shown. */
  private onUpdate(): void {
    this.m_index++;
    if (this.m_index % this.m_space <= REDRAW_SECONDS) this.showMoney();
    const { hangupTime, maxHangUpTime, isAllReadyPop } = HangUpData;
    const isFull = hangupTime > maxHangUpTime;
    this.hangUpOk.visible = isFull;
    if (isFull && !isAllReadyPop && isCityShown()) R.notifyView(EEvent.CheckHangUpReward);
    const seconds = clamp(0, maxHangUpTime, hangupTime);
    this.lbl_time.text = TimeUtils.format(seconds);
    this.showChest(seconds);
  }

  private showChest(seconds: number): void {
    const [some, much] = [Setting.ChestSomeSeconds, Setting.ChestMuchSeconds].map(setting);
    this.chest.play(seconds > 2 * much ? '3' : seconds > much ? '2' : seconds > some ? '1' : '4', true);
  }

  // --- The idle fight ----------------------------------------------------------------------

  private onFormation({ formationId }: { formationId: number }): void {
    if (formationId === CAMPAIGN) this.updateFight();
  }
  private updateFight(): void {
    this.fight?.updateHero();
  }

  private onScene(fight: HangUpScene | null): void {
    this.fight = fight;
    if (!fight) return;
    fight.isPlaySound = this.isLoud;
    fight.setTweenNodePos(this, this.rewardBox, this.box_speak);
  }

  /** Mutes the idle fight while other screens cover it. */
  private setLoud(on: boolean): void {
    this.isLoud = on;
    if (this.fight) this.fight.isPlaySound = on;
  }

  protected override doDestroy(): void {
    Battle3DMgr.getIns().removeScene3d(this.box_scene);
  }

  // --- Buttons -----------------------------------------------------------------------------

  private wiggleFastButton(isOn: boolean): void {
    this.ani4.stop();
    this.img_fast.rotation = 0;
    if (isOn) this.ani4.play(0, true);
  }

  private onLevelUp(): void {
    this.btn_fast.visible = FuncUtils.FuncBtnShow(EFuncType.FastExp);
    this.btn_group.visible = FuncUtils.FuncBtnShow(EFuncType.Stronger);
    this.fillLists();
    // A battle's end redraws it.
    if (this.drawn && !ports.battle.isInBattle) this.showFightButton();
  }

  /** The lists of activity buttons by their position. */
  private get ListMap(): Map<Slot, BaseList> {
    return new Map([
      [Slot.BattleTop, this.list_top],
      [Slot.BattleRight, this.list_right],
    ]);
  }

  private readonly fillLists = (): void => {
    for (const slot of this.ListMap.keys()) this.fillList(slot);
  };

  private fillListOf(rowId: number): void {
    const slot = C.MainUiBtnTempalte[rowId]?.pos;
    if (slot) this.fillList(slot);
  }

  private fillList(slot: Slot): void {
    const list = this.ListMap.get(slot);
    if (!list) return;
    const buttons = ActivityData.getButtonsByPos(slot);
    list.update([...buttons]);
    ActivityData.updateListWH(list, slot, buttons.length);
    if (slot !== Slot.BattleRight) return;
    this.boxRight.visible = buttons.length > 0;
    this.boxRight.height = 100 + 120 * buttons.length;
  }

  // --- What the guide points at ------------------------------------------------------------

  get fightBtn(): Node {
    return this.fightButton.btn_fight;
  }
  get giveBoxNode(): Node {
    return this.rewardBox;
  }
  get fastBtnNode(): Node {
    return this.btn_fast;
  }
  get passGiftNode(): Node {
    return this.HUReward.btn_reward;
  }
  get roadNode(): Node {
    return this.advBtn;
  }
  get strongerBtnNode(): Node {
    return this.btn_group;
  }
}

/** The city is the page that the main menu shows. */
function isCityShown(): boolean {
  const page = (R.app.menu as { view?: AView } | null)?.view;
  return page?.$viewName === 'MainCity' && page.visible;
}
