import { BattleStarItem } from '#app/components/extend/BattleStarItem';
import { MsgTips } from '#app/components/pop/MsgTips';
import { HeroWarSpiritData } from '#app/data/HeroWarSpiritData';
import { WarSpiritModel } from '#app/model/WarSpiritModel';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { ButtonState } from '#enums/ComEnums';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { RISK_CHAPTER_STARS, RISK_STAGE_STARS } from '#enums/warSpirits';
import type { Nodes } from '#generated/nodes';
import {
  chapterTitle,
  clearedStage,
  fightsLeft,
  numberInChapter,
  offerFight,
  rewardsOf,
  starConditionsOf,
  TEXT_NO_BUYS,
} from './fights';
import type { WarSpiritRiskItem } from './WarSpiritRiskItem';
import type { WarSpiritRiskStarRewComp } from './WarSpiritRiskStarRewComp';

export interface WarSpiritRiskMainView extends Nodes<'warSpirit/risk/WarSpiritRiskMainView'> {}

const TEXT_STAGE = 90911053;
const TEXT_NOT_REACHED = 90911029;

/** One chapter of the trial: its stages, its star chests, and the selected stage. The data is the chapter. */
export class WarSpiritRiskMainView extends AView<number> {
  private selected = 0;

  private get chapter(): number {
    return this.data;
  }

  private get chests(): WarSpiritRiskStarRewComp[] {
    return this.box_chests.children as WarSpiritRiskStarRewComp[];
  }

  private get canSweep(): boolean {
    return HeroWarSpiritData.getRiskLvStars(this.selected).length === RISK_STAGE_STARS;
  }

  protected override onCreate(): void {
    const stages = HeroWarSpiritData.getRiskLevels(this.chapter);
    const cleared = clearedStage();
    // A later chapter that is not begun yet shows its last stage.
    const isBegun = !cleared || stages.includes(cleared);
    this.selected = (isBegun && stages.find(stage => stage > cleared)) || (stages.at(-1) ?? 0);
    this.showBack();
    this.keepBelowNotch(this.box_head);
    this.list_star.cell = () => Object.assign(new BattleStarItem(), { width: this.list_star.width });
    this.lbl_title.text = chapterTitle(this.chapter);
    this.btn_add.on('click', this, () => offerFight('购买次数已达上限'));
    this.btn_fight.on('click', this, this.onFight);
    this.dimWhileWaiting(this.btn_fight, ProtoDef.onWarSpiritRiskSweep);
    this.showAll();
  }

  protected override reactions(): Reactions {
    const showAll = () => this.showAll();
    return {
      [EEvent.WarSpiritRiskData]: showAll,
      [EEvent.WarSpiritRiskNumUpdate]: showAll,
      [EEvent.WarSpiritRiskUpdateStar]: showAll,
      [EEvent.WarSPiritRiskUpdateStarRew]: showAll,
      [EEvent.WarSpiritRiskSelect]: stage => {
        if (!ViewMgr.isLastOfKind(this)) return;
        this.selected = stage;
        this.showAll();
      },
      [EEvent.WarSpiritRiskShowRewTips2]: id => {
        const chest = this.chests.find(({ row }) => row?.rewardId === id);
        if (chest && ViewMgr.isLastOfKind(this)) this.strip.showBy(chest, 'below', chest.row!.reward);
      },
    };
  }

  private showAll(): void {
    if (!HeroWarSpiritData.riskData) return;
    const { chapter, selected } = this;
    const stages = HeroWarSpiritData.getRiskLevels(chapter);
    for (const [i, node] of (this.box_stages.children as WarSpiritRiskItem[]).entries())
      node.show(stages[i], stages[i] === selected);
    const rewards = HeroWarSpiritData.getStarRewards(chapter);
    for (const [i, chest] of this.chests.entries()) chest.show(rewards[i]);
    this.bar.max = RISK_CHAPTER_STARS;
    this.bar.value = HeroWarSpiritData.getChapterStars(chapter);
    this.bar.setLabelShow(false);
    this.lbl_stars.text = `${this.bar.value}/${RISK_CHAPTER_STARS}`;
    this.lbl_fights.text = fightsLeft();

    this.lbl_stage.text = L.getLanFM(TEXT_STAGE, numberInChapter(selected));
    this.list_star.array = starConditionsOf(selected);
    this.rewards.show(rewardsOf(selected));
    this.btn_fight.text = this.canSweep ? '扫荡' : '挑战';
    this.btn_fight.currentState = this.canSweep ? ButtonState.Blue : ButtonState.Yellow;
  }

  private onFight(): void {
    const { selected } = this;
    if (selected > clearedStage() + 1) MsgTips.tipsError2Tag(TEXT_NOT_REACHED);
    else if (!this.canSweep) R.notifyView(EEvent.WarSpiritRiskInfoView, { lv: selected });
    else if (fightsLeft() > 0) WarSpiritModel.WarSpiritRiskSweep(selected);
    else offerFight(L.getLan(TEXT_NO_BUYS));
  }
}
