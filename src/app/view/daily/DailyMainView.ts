import { SShowModel } from '#app/components/model/SShowModel';
import { DailyData } from '#app/data/DailyData';
import { getModelByCardId } from '#app/data/hero/cards';
import { RoleData } from '#app/data/RoleData';
import { RedPointMgr } from '#app/manager/RedPointMgr';
import { DailyModel } from '#app/model/DailyModel';
import { AView } from '#core/base/AView';
import { ConfigUtils } from '#core/config/ConfigUtils';
import { GameRuleType } from '#core/config/GameRulesConfig';
import { L } from '#core/config/L';
import { OpeningRequests } from '#core/net/OpeningRequests';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { type Node, type Point, subjects, tweens } from '#engine';
import { ButtonState } from '#enums/ComEnums';
import { DAILY_TYPES, DailyType } from '#enums/daily';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ModelAniName } from '#enums/model';
import { ProtoDef } from '#enums/ProtoDef';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import type { DailyTab } from './DailyMainTabItem';
import { startFight } from './startFight';

export interface DailyMainView extends Nodes<'daily/DailyMain'> {}

const TEXT_POWER = 1111008;
const TEXT_OPENS_AT = 1111009;
const TEXT_FIRST_TITLE = 1111010;
const TEXT_NUMBERED_TITLE = 1111013;
const TEXT_FIRST_TAB = 1111015;

const FADE_MS = 200;
const MAX_REWARDS = 3;

const askAll = (): void => DAILY_TYPES.forEach(DailyModel.DailyInfoReq);

/** The daily dungeons: a tab for each type, a page for each level. */
export class DailyMainView extends AView {
  override $viewName = 'DailyMainView';

  private type = DailyType.Gold;
  /** The page of each type: the highest open level when the screen opened, until the player turns it. */
  private readonly pages = new Map(DAILY_TYPES.map(type => [type, DailyData.getMaxLevel(type)?.level ?? 1]));
  /** The page stays hidden while this is above 0. */
  private awaitedRecords: number = DAILY_TYPES.length;
  private figure!: SShowModel;

  protected override onCreate(): void {
    this.showBack();
    this.keepBelowNotch(this.box_tabs, this.box_page);
    this.figure = this.addScript(SShowModel);
    this.figure.init({
      node: this.box_model,
      point: this.feetPoint,
      sceneKey: 'DailyMainView',
      canVoice: false,
      rePlaySkill: false,
      cb: model => {
        model.playAni(ModelAniName.Idle);
        model.setGray(!this.isUnlocked);
      },
    });

    this.list_tab.array = DAILY_TYPES.map((type, i): DailyTab => ({ type, lanId: TEXT_FIRST_TAB + i }));
    this.list_tab.scrollBar.elastic = 0;
    this.list_tab.selectHandler = index => this.showType(DAILY_TYPES[index]);
    this.btn_left.on('click', this, () => this.turnPage(-1));
    this.btn_right.on('click', this, () => this.turnPage(1));
    this.btn_help.on('click', this, () => R.notifyView(EEvent.RulesView, GameRuleType.Daily));
    this.btn_fight.on('click', this, this.onFight);
    this.dimWhileWaiting(this.btn_fight, ProtoDef.onDailyFightReq);

    askAll();
    // From now on the red point rests on the records, so they are requested again also when this screen is closed.
    OpeningRequests.during(R.app.menu!, () => OpeningRequests.record(askAll));
  }

  override onResizeAfter(): void {
    this.figure.setPos(this.feetPoint);
  }

  /** The player's level, the VIP level or the diamonds may have changed under another screen. */
  override onRefresh(): void {
    if (this.box_lock.visible && this.isUnlocked) this.showPage();
    this.showAttempts();
  }

  protected override doDestroy(): void {
    RedPointMgr.updateRedPoint(EFuncType.Daily);
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.Daily_UpdateView]: () => this.onRecord(),
      // More attempts can be bought now.
      [EEvent.VipUp]: askAll,
    };
  }

  private onRecord(): void {
    this.list_tab.redraw();
    if (this.awaitedRecords === 0) this.showType(this.type);
    else if (--this.awaitedRecords === 0) this.reveal();
  }

  /** The guide points at this. */
  get fightBtn(): Node {
    return this.btn_fight;
  }

  // --- What is shown -----------------------------------------------------------------------

  private get page(): number {
    return this.pages.get(this.type)!;
  }

  private get level(): Cfg<'DailyCfg'> | undefined {
    return ConfigUtils.getDailyByTypeLv(this.type, this.page);
  }

  private get isUnlocked(): boolean {
    return this.level !== undefined && RoleData.level >= this.level.levelLock;
  }

  private get feetPoint(): Point {
    return this.point_model.toStage(this.point_model.width / 2, 0);
  }

  /** Opens on the first type with a free attempt. */
  private reveal(): void {
    this.box_page.visible = true;
    this.entrance.play();
    const type = DAILY_TYPES.find(type => DailyData.getTodayTimes(type) > 0) ?? DailyType.Gold;
    this.list_tab.selectQuietly(DAILY_TYPES.indexOf(type));
    this.showType(type);
  }

  private showType(type: DailyType): void {
    if (type !== this.type) this.fadeBackgroundTo(type);
    this.type = type;
    this.showPage();
    this.showAttempts();
  }

  private fadeBackgroundTo(type: DailyType): void {
    const { img_bg, img_bgOld } = this;
    tweens.clearAll(img_bg);
    img_bgOld.src = img_bg.src;
    img_bgOld.visible = true;
    img_bg.src = PathMgr.getAImages(`bg/daily_bg${type === DailyType.Gold ? '' : type}.jpg`);
    img_bg.alpha = 0;
    tweens.to(img_bg, { alpha: 1 }, FADE_MS, { done: () => (img_bgOld.visible = false) });
  }

  private showPage(): void {
    const { level, page, isUnlocked } = this;
    this.btn_left.visible = page > 1;
    this.btn_right.visible = page < DailyData.getLevels(this.type).length;
    this.btn_fight.visible = this.lbl_power.visible = isUnlocked;
    // A type without rows has no page.
    this.box_top.visible = this.box_reward.visible = this.box_fight.visible = level !== undefined;
    this.figure.setActive(level !== undefined);
    if (!level) return;
    const isBeaten = DailyData.checkKill(this.type, level.id);
    this.lbl_title.text = titleOf(page);
    this.lbl_power.text = L.getLanFM(TEXT_POWER, level.fight);
    this.box_lock.visible = !isUnlocked;
    this.lbl_lock.text = L.getLanFM(TEXT_OPENS_AT, level.levelLock);
    this.rewards.show(level.dropId.slice(0, MAX_REWARDS));
    this.btn_fight.text = isBeaten ? '扫荡' : '挑战';
    this.btn_fight.currentState = isBeaten ? ButtonState.Blue : ButtonState.Yellow;
    this.figure.showModel(getModelByCardId(level.showHero));
  }

  private showAttempts(): void {
    const free = DailyData.getTodayTimes(this.type);
    subjects.set(this.btn_fight, free > 0, free > 0 ? 'plain' : 'decision');
    if (free > 0) {
      this.showCounter('免费次数', free, DailyData.freeLimit);
      this.btn_fight.hideItem();
    } else {
      this.showCounter('可购买次数', DailyData.getBuyTimes(this.type), DailyData.buyLimit);
      this.btn_fight.setItemJSON(DailyData.attemptCost);
    }
  }

  private showCounter(name: string, count: number, limit: number): void {
    this.lbl_countName.text = name;
    this.lbl_count.text = limit > 0 ? `${count}/${limit}` : '0';
    this.lbl_count.color = count > 0 && limit > 0 ? '#00a600' : '#ff0000';
  }

  // --- Taps --------------------------------------------------------------------------------

  private turnPage(step: number): void {
    this.pages.set(this.type, this.page + step);
    this.showPage();
  }

  private onFight(): void {
    if (this.level) startFight(this.level);
  }
}

/** Levels 1 to 3 have names, 4 to 8 are numbered from 1, and higher ones have no title. */
function titleOf(level: number): string {
  if (level <= 3) return L.getLan(TEXT_FIRST_TITLE + level - 1);
  return level <= 8 ? L.getLanFM(TEXT_NUMBERED_TITLE, level - 3) : '';
}
