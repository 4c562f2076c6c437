import { C, rowsOf } from '#core/config/C';
import { MilestoneState, ROAD_ID_STEP } from '#enums/trials';
import type { MsgCheckReward } from '#formats/messages/trials';
import type { Cfg, GItem } from '#formats/records';

export interface Milestone {
  check: number;
  rewards: GItem[];
  /** `Claimed` also for the milestone that follows a claimed one: compare `check` with the road's progress. */
  state: MilestoneState;
}

export const checksOfRoad = (road: number): Cfg<'TrialOneCfg'>[] =>
  rowsOf(C.TrialOneCfg).filter(({ type }) => type === road);

/** The milestone that a road shows: the first to claim, else the next one, else the one on its last check. */
export function milestoneOf(road: number, records: readonly MsgCheckReward[]): Milestone | null {
  const checks = checksOfRoad(road);
  const reached = records.find(({ state }) => state === MilestoneState.Reached);
  const passed = reached ? reached.check - 1 : Math.max(0, ...records.map(({ check }) => check));
  const after = Math.min(passed, checks.length - 1);
  const row = checks.find(({ id, reward }) => reward.length && id % ROAD_ID_STEP > after);
  if (!row) return null;
  const state = reached?.state ?? (records.length ? MilestoneState.Claimed : MilestoneState.None);
  return { check: row.id % ROAD_ID_STEP, rewards: row.reward, state };
}
