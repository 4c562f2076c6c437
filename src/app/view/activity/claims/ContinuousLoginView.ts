import { claimState } from '#app/components/rewards/ClaimButton';
import { ActLoginData } from '#app/data/ActLoginData';
import { ActLoginModel } from '#app/model/ActLoginModel';
import { L } from '#core/config/L';
import { EEvent } from '#enums/event/EEvent';
import type { Cfg } from '#formats/records';
import type { Claim } from '../tiers/ClaimItem';
import { ClaimPage, claimedLast } from '../tiers/ClaimPage';
import { highlighted } from '../tiers/highlighted';

const TEXT_GOAL = 6016003;
const CAPTIONS = { ready: 1803002, unreached: 6002013 };

/** Rewards for the days with a login. */
export class ContinuousLoginView extends ClaimPage<Cfg<'ContinuousLoginCfg'>> {
  protected readonly updateEvent = EEvent.Activity_ContinuousLogin;

  protected describe(): Claim[] {
    const { activityId } = this;
    const loginDays = ActLoginData.getTotalLoginDay(activityId);
    const claims = this.configList.map(({ id, busActId, days, reward }) => ({
      text: L.getLanFM(TEXT_GOAL, highlighted(days)),
      rewards: reward,
      state: claimState(loginDays >= days, ActLoginData.getTotalLoginGet(activityId, id)),
      captions: CAPTIONS,
      claim: () => ActLoginModel.ReqTotalGetAward(busActId, id),
    }));
    return claimedLast(claims);
  }
}
