import type { VipTaskState } from '#enums/vip';
import { keep } from './Player';

/** The sample player and computer players start on this group of VIP tasks. */
const SAMPLE_GROUP = 3;

/** A player's place on the road of VIP tasks. */
export const taskRoadOf = keep('taskRoad', player => ({
  group: player.isBeginner ? 1 : SAMPLE_GROUP,
  /** The finished tasks of the group, by id. */
  states: {} as Partial<Record<number, VipTaskState>>,
  /** Only the last group stays after its reward is claimed. */
  isGroupClaimed: false,
}));
