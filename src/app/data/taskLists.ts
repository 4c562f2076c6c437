import { sayError } from '#core/common/log';
import { TaskState } from '#enums/tasks';

/** What tasks, achievements and the boot camp's tasks have in common on the wire. */
export interface TaskProgress {
  id: number;
  num: number;
  state: TaskState;
}

const RANKS = { [TaskState.Claimable]: 0, [TaskState.Open]: 1, [TaskState.Claimed]: 2 };

/** Orders claimable tasks first, then open ones, then claimed ones. */
export const byState = (a: TaskProgress, b: TaskProgress): number => RANKS[a.state] - RANKS[b.state];

export const isClaimable = ({ state }: TaskProgress): boolean => state === TaskState.Claimable;

/** Copies an update into the task of its id. Returns whether the list holds one. */
export function updateHeld(tasks: readonly TaskProgress[], { id, num, state }: TaskProgress): boolean {
  const held = tasks.find(task => task.id === id);
  if (held) Object.assign(held, { num, state });
  return held !== undefined;
}

/** A task's row. A missing one is logged. */
export function loggedRow<Row>(table: Readonly<Record<number, Row | undefined>>, id: number): Row | undefined {
  if (!table[id]) sayError('任务配置找不到', id);
  return table[id];
}
