import { ActivityData } from '#app/data/ActivityData';
import { periodRows } from '#app/data/activityRows';
import { ActCountModel } from '#app/model/ActCountModel';
import { C } from '#core/config/C';
import { R } from '#core/R';
import { EActValueType } from '#enums/activity';
import { EEvent } from '#enums/event/EEvent';
import type { MsgOperateRank } from '#formats/messages/activityGoals';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { RaceRankPopup } from './RaceRankPopup';

export interface ActRankRewardView6230 extends Nodes<'activity/act6230/ActRankRewardView6230'> {}

/** The rewards for the ranks of a counting activity, and the one that the player would get now. */
export class ActRankRewardView6230 extends RaceRankPopup {
  private get rows(): Cfg<'BusActCumulativeRankCfg'>[] {
    return periodRows(C.BusActCumulativeRankCfg, this.activityId, ActivityData.getActivityData(this.activityId)?.num);
  }

  protected override onCreate(): void {
    const title = ActivityData.getActCfgValue(this.activityId, EActValueType.LangId);
    const content = ActivityData.getActCfgValue(this.activityId, EActValueType.RulesLangId);
    this.img_rule.visible = title > 0 && content > 0;
    this.img_rule.on('click', this, () => R.notifyView(EEvent.RulesView, { title, content }));
    this.m_ListView.array = this.rows;
    ActCountModel.getActRank6230(this.activityId);
  }

  protected showRanking(_entries: MsgOperateRank[], own?: MsgOperateRank): void {
    const { ranking = 0, operateNum = 0 } = own ?? {};
    const isRanked = ranking > 0;
    const row = this.rows.find(({ count, times }) => count.max >= ranking && times <= operateNum);
    this.lbl_unranked.visible = !isRanked;
    this.lbl_myRank.text = isRanked ? ranking : '';
    this.lbl_myCount.text = isRanked ? operateNum : '';
    this.box_rew.show((isRanked && row?.reward) || []);
  }
}
