import { ProtoDef } from '#enums/ProtoDef';
import type { Feature } from '../feature';

/**
 * What every client asks for when it enters, of features that have nothing to tell yet. A feature that answers one of
 * them takes it over. All other requests without a feature are refused as not open.
 */
const ENTRY_REQUESTS = [
  ProtoDef.GetNotices,
  ProtoDef.onGetPrivateRids,
  ProtoDef.onGetChatRemind,
  ProtoDef.SkillInfoReq,
  ProtoDef.FactionRedPointReq,
  ProtoDef.LoadOpenActivitiesReq,
  ProtoDef.TowerDataReq,
  ProtoDef.OnlineRewardInfoReq,
  ProtoDef.MonthCardInfoResp,
  ProtoDef.FirstChargeInfoResp,
  ProtoDef.VipData,
  ProtoDef.GildingDataResp,
  ProtoDef.FundDataResp,
  ProtoDef.ActivityNoticeDataResp,
  ProtoDef.TriggerGiftReq,
  ProtoDef.onAchieveDataReq_1318000,
  ProtoDef.onGoldCardReq,
  ProtoDef.AdvOnlineData,
  ProtoDef.SDRewardInfoResp,
  ProtoDef.DarkActInfoResp,
  ProtoDef.LimitedFundsInfoReq,
  ProtoDef.QiriTargetInfoReq,
];

export const quiet: Feature = {
  answers: Object.fromEntries(ENTRY_REQUESTS.map(id => [id, () => ({})])),
};
