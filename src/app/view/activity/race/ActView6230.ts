import { claimState } from '#app/components/rewards/ClaimButton';
import { ActCountData } from '#app/data/ActCountData';
import { ActCountModel } from '#app/model/ActCountModel';
import { FuncUtils } from '#app/utils/FuncUtils';
import { L } from '#core/config/L';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { BLANK, type Claim } from '../tiers/ClaimItem';
import { ClaimPage, readyFirst } from '../tiers/ClaimPage';

export interface ActView6230 extends Pick<Nodes<'activity/act6230/ActView6230'>, 'img_rank' | 'img_rew'> {}

const TEXT_GO = 6230005;

/** Rewards for doing one thing often, with a ranking by that count. */
export class ActView6230 extends ClaimPage<Cfg<'BusCumulativeTaskCfg'>> {
  protected readonly updateEvent = EEvent.ActUpdate6230;

  protected override onCreate(): void {
    const { activityId } = this;
    this.clearServerFlag();
    this.bgcomp.showDesc = false;
    this.img_rank.on('click', this, () => R.notifyView(EEvent.ActRankView6230, { activityId }));
    this.img_rew.on('click', this, () => R.notifyView(EEvent.ActRankRewardView6230, { activityId }));
  }

  protected describe(): Claim[] {
    const { activityId } = this;
    const { operateNum = 0, temId = [] } = ActCountData.getActData6230(activityId) ?? {};
    const claims = this.configList.map(({ id, des, count, reward, getPath }) => ({
      text: L.getLan(des),
      progress: `${operateNum}/${count}`,
      rewards: reward,
      state: claimState(operateNum >= count, temId.includes(id)),
      captions: { unreached: TEXT_GO },
      claim: () => ActCountModel.getActReward6230(activityId, id),
      go: () => getPath.length > 0 && FuncUtils.funJump2Arr(getPath),
    }));
    return [...readyFirst(claims), BLANK];
  }
}
