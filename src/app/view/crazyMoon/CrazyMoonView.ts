import { MsgTips } from '#app/components/pop/MsgTips';
import { CrazyMoonData } from '#app/data/CrazyMoonData';
import { CrazyMoonModel } from '#app/model/CrazyMoonModel';
import { ItemModel } from '#app/model/ItemModel';
import { GameConst } from '#client/GameConst';
import { AView } from '#core/base/AView';
import { GameRuleType } from '#core/config/GameRulesConfig';
import { L } from '#core/config/L';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { TimeUtils } from '#core/utils/TimeUtils';
import type { ViewInfo } from '#core/view/ViewInfo';
import { timers } from '#engine';
import { CarnivalClaim, CarnivalTab, CarnivalTaskStatus } from '#enums/carnival';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { DAY } from '#enums/time';
import type { Nodes } from '#generated/nodes';
import type { CarnivalGoods } from './CrazyMoonShopItem';
import type { CarnivalTabRecord } from './CrazyViewTabItem';

export interface CrazyMoonView extends Nodes<'crazyMoon/CrazyMoonView'> {}

interface Opening {
  tabIndex?: CarnivalTab;
}

const TEXT_PERIOD = 6206006;
const TEXT_MAX_LEVEL = 6206401;

const CLAIM_ALL_X_ALONE = 274;
/** The height of ten levels in the list. */
const MILESTONE_HEIGHT = 1350;
const LAST_MILESTONE = 5;
const TASK_ORDER = [CarnivalTaskStatus.Claimable, CarnivalTaskStatus.Unfinished, CarnivalTaskStatus.Claimed];

/** The carnival pass: level rewards, tasks and shop. */
export class CrazyMoonView extends AView<Opening> {
  override $viewName = 'CrazyMoonView';

  /** How often the reward list was drawn. Only the first full data scrolls it. */
  private isInit = 0;

  protected override onCreate(): void {
    this.showCoins(EFuncType.CrazyMoon, GameRuleType.CrazyMoon);
    this.showBack();
    // Above the footer that `showBack` adds.
    this.addChild(this.box_buttons);
    this.keepBelowNotch(this.box_content);
    this.btn_unlock.visible = GameConst.isPay();
    this.btn_unlock.setImgIcon('buttonIcon_tq');
    if (!GameConst.isPay()) this.btn_claimAll.x = CLAIM_ALL_X_ALONE;

    this.btn_claimAll.on('click', this, () => getRew(CarnivalClaim.All));
    this.btn_buyLevel.on('click', this, () => whenLoaded(onBuyLevel));
    this.btn_pack.on('click', this, () => whenLoaded(onDailyPack));
    for (const button of [this.btn_unlock, this.btn_strip]) button.on('click', this, () => whenLoaded(openUnlock));
    for (const [i, button] of this.groupButtons.entries()) button.on('click', this, () => this.selectGroup(i));

    CrazyMoonData.taskIndex = 0;
    this.showHeader();
    this.list_tab.selectHandler = tab => this.selectTab(tab);
    this.list_tab.selectedIndex = this.viewInfo?.data?.tabIndex ?? CarnivalTab.Rewards;
    CrazyMoonModel.CarnivalMonthReq();
    CrazyMoonModel.getMonthShopData(CrazyMoonModel.activityId);
  }

  /** The window was opened again while it was open. */
  override onShow(record?: ViewInfo<Opening>): void {
    const tab = record?.data?.tabIndex;
    if (tab !== undefined) this.list_tab.selectedIndex = tab;
  }

  /** Whatever covered the window may have changed the pass. */
  override onRefresh(): void {
    CrazyMoonModel.CarnivalMonthReq();
  }

  protected override doDestroy(): void {
    R.notifyView(EEvent.RedCheck, { key: EFuncType.CrazyMoon, isAll: false });
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.CrazyMoonData]: () => {
        this.showAll(true);
        this.showShop();
      },
      [EEvent.CrazyMoonRewardData]: () => this.showAll(),
      [EEvent.CrazyMoonTaskData]: () => this.showAll(),
      [EEvent.CrazyMoonBuyData]: () => this.showAll(),
      [EEvent.CrazyMoonRedData]: () => this.showAll(),
      [EEvent.CrazyMoonCheck]: () => this.showMilestone(),
      [EEvent.CrazyMoonClose]: () => this.close(),
      [EEvent.CrazyMoonShopUpdate]: () => this.showShop(),
      [ItemModel.ItemChange]: () => this.page_shop.visible && this.showShop(),
      [EEvent.CrazyMoonGetReward]: ({ lv, type }) => getRew(type, lv),
    };
  }

  private get groupButtons() {
    return [this.btn_group1, this.btn_group2, this.btn_group3];
  }

  private selectTab(tab: CarnivalTab): void {
    if (tab === CarnivalTab.Tasks) CrazyMoonModel.CarnivalMonthReq();
    timers.clear(this, this.showTimes);
    timers.loop(1000, this, this.showTimes);
    this.page_rewards.visible = this.box_buttons.visible = tab === CarnivalTab.Rewards;
    this.page_tasks.visible = tab === CarnivalTab.Tasks;
    this.page_shop.visible = tab === CarnivalTab.Shop;
    if (tab === CarnivalTab.Rewards) this.showRewards();
    else if (tab === CarnivalTab.Tasks) this.showTasks();
    else {
      if (!CrazyMoonData.goods) CrazyMoonModel.getMonthShopData(CrazyMoonModel.activityId);
      this.showShop();
    }
  }

  private selectGroup(index: number): void {
    CrazyMoonData.taskIndex = index;
    this.showTasks();
    this.list_tasks.scrollTo(0);
  }

  // --- What is shown -----------------------------------------------------------------------

  private showAll(scrolls = false): void {
    this.showHeader();
    if (this.page_rewards.visible) this.showRewards(scrolls);
    else this.showTasks();
    for (const key of [EFuncType.CrazyMoonTab1, EFuncType.CrazyMoonTab2, EFuncType.CrazyMoon])
      R.notifyView(EEvent.RedCheck, { key, isAll: false });
  }

  private showHeader(): void {
    const { activity, level, exp, isAdvance, isMaxLevel } = CrazyMoonData;
    // A server may end the period at midnight, or a second before it.
    if (activity)
      this.lbl_period.text = `${L.getLan(TEXT_PERIOD)}${dayOf(activity.startTime)}-${dayOf(activity.endTime + 1 - DAY)}`;
    this.lbl_level.text = level;
    this.bar_exp.max = CrazyMoonData.getCurExpMax();
    this.bar_exp.value = isMaxLevel ? this.bar_exp.max : exp;
    this.bar_exp.setText(`${this.bar_exp.value}/${this.bar_exp.max}`);
    this.img_mask.visible = this.img_padlock.visible = !isAdvance;
    this.btn_strip.visible = !isAdvance && GameConst.isPay();
    this.btn_pack.visible = isAdvance || GameConst.isPay();
    this.red_pack.visible = CrazyMoonData.isExtRed();
    const reds = [CrazyMoonData.isRewardRedPoint(), CrazyMoonData.isTaskRedPoint(), CrazyMoonData.isShopRedPoint()];
    this.list_tab.update(reds.map((red, type): CarnivalTabRecord => ({ type, icon: `cm_item${type + 1}.png`, red })));
  }

  private showTimes(): void {
    const now = TimeUtils.getServerTime();
    const left = Math.max(0, (CrazyMoonData.activity?.endTime ?? 0) - now);
    const inHours = (seconds: number) => `${TimeUtils.format4(seconds)}时`;
    const untilRefresh = [
      TimeUtils.format(TimeUtils.getZeroClock() - now),
      inHours(Math.min(TimeUtils.getNextWeekClock() - now, left)),
      inHours(left),
    ];
    this.lbl_left.text = TimeUtils.format2(left, true);
    this.lbl_refresh.text = untilRefresh[CrazyMoonData.taskIndex];
  }

  private showRewards(scrolls = false): void {
    this.list_rewards.update(CrazyMoonData.getRewardCfg());
    if (scrolls && this.isInit < 2) this.list_rewards.scrollTo(Math.max(0, CrazyMoonData.getLevel - 1));
    this.isInit++;
    this.btn_claimAll.redPoint = CrazyMoonData.isRewardRedPoint();
  }

  /** Previews the next tenth level below what the list shows. */
  private showMilestone(): void {
    const { scrollBar, height } = this.list_rewards;
    const passed = Math.min(LAST_MILESTONE, Math.floor((scrollBar.value + height) / MILESTONE_HEIGHT));
    const row = CrazyMoonData.getRewardByLevel(10 * (passed + 1));
    if (!row) return;
    this.lbl_milestone.text = row.level;
    this.preview_free.show(row.reward);
    this.preview_advanced.show(row.otherReward);
  }

  private showTasks(): void {
    const reds = CrazyMoonData.taskRedPointIndex();
    const marks = [this.red_group1, this.red_group2, this.red_group3];
    for (const [i, button] of this.groupButtons.entries()) {
      button.src = PathMgr.getRes(`crazyMoon/cm_tab${i === CrazyMoonData.taskIndex ? 2 : 1}.png`);
      marks[i].visible = reds[i] && !CrazyMoonData.isMaxLevel;
    }
    const tasks = CrazyMoonData.getCurTaskData();
    this.list_tasks.update(tasks.sort((a, b) => TASK_ORDER.indexOf(a.status) - TASK_ORDER.indexOf(b.status)));
  }

  private showShop(): void {
    const goods = CrazyMoonData.getShopCfg().map((row): CarnivalGoods => {
      const bought = CrazyMoonData.getHasBuyTimes(row.busActId, row.id);
      return {
        row,
        bought,
        soldOut: row.numLimit > 0 && bought >= row.numLimit,
        open: CrazyMoonData.getGoodOpen(row.id),
      };
    });
    goods.sort((a, b) => +a.soldOut - +b.soldOut || +b.open - +a.open || a.row.order - b.row.order);
    this.list_shop.update(goods);
  }
}

const dayOf = (time: number): string => TimeUtils.dateFormat('M月d日', time);

/** Before the pass's state has come, its level would seem the highest, and a held privilege be on sale. */
function whenLoaded(act: () => void): void {
  if (CrazyMoonData.taskData) act();
}

const openUnlock = (): void => R.notifyView(EEvent.CrazyUnlockView);

function onBuyLevel(): void {
  if (CrazyMoonData.level >= CrazyMoonData.maxLevel) MsgTips.tipsError2Tag(TEXT_MAX_LEVEL);
  else R.notifyView(EEvent.CrazyLevelBuyView);
}

function onDailyPack(): void {
  if (CrazyMoonData.isAdvance) CrazyMoonModel.GetAdvanceDayGiftReq();
  else openUnlock();
}

/** Claims one level's reward, or all. Without a privilege, a `box` level brings up the offer after the reply. */
function getRew(type: CarnivalClaim, lv = CrazyMoonData.level): void {
  CrazyMoonModel.LevelAwardReq(lv, type);
  const isClaimedNow = (level: number) =>
    type === CarnivalClaim.All ? level <= lv && !CrazyMoonData.getRewardDataByLevel(level)?.status[0] : level === lv;
  if (!CrazyMoonData.type && CrazyMoonData.getRewardCfg().some(({ box, level }) => box && isClaimedNow(level)))
    CrazyMoonData.showRewTips = true;
}
