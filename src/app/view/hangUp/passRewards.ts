import { HangUpData, PassState } from '#app/data/HangUpData';
import { C, rowsOf } from '#core/config/C';
import type { Cfg } from '#formats/records';

type Milestone = Cfg<'CustomrRewardCfg'>;

export const isPassed = (stage: number): boolean =>
  stage < HangUpData.maxId || (stage === HangUpData.maxHId && HangUpData.isPass);

/** The state of a stage's reward. */
export function passState({ id }: Milestone): PassState {
  const state = HangUpData.getPassData(id)?.state ?? PassState.Ahead;
  if (state !== PassState.Ahead) return state;
  return isPassed(id) ? PassState.Ready : PassState.Ahead;
}

/** The reward on the campaign's page: the first claimable one, else the next locked one. */
export function nextMilestone(): { row: Milestone; isReady: boolean } | null {
  const rows = rowsOf(C.CustomrRewardCfg);
  const ready = rows.find(({ id }) => !HangUpData.getPassData(id) && isPassed(id));
  if (ready) return { row: ready, isReady: true };
  const next = rows.find(({ id }) => HangUpData.getPassData(id)?.state !== PassState.Claimed && id >= HangUpData.maxId);
  return next ? { row: next, isReady: false } : null;
}
