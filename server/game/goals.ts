import { BattleType } from '#enums/battle';
import { TaskState } from '#enums/tasks';
import { tables } from '../tables';
import { Refusal } from '../tables/errors';
import type { Connection } from './Connection';
import type { Feature } from './feature';
import { clearedFloorOf } from './features/tower';
import { type Measure, measureGoal } from './measures';
import type { Player } from './Player';
import { PlayerAction } from './playerActions';
import { refuse } from './refuse';

// What tasks, achievements, the boot camp and the seven-day targets share.

export interface Progress {
  id: number;
  num: number;
  state: TaskState;
}

/** The states of the finished tasks, by id. */
export type TaskStates = Partial<Record<number, TaskState>>;

/** Measures a task, and notes in `states` that it is finished. It then stays so, also if the measure falls. */
export function progressOf(
  player: Player,
  states: TaskStates,
  id: number,
  numbers: readonly number[],
  measure: Measure,
): Progress {
  const target = numbers.at(-1)!;
  const num = states[id] ? target : measureGoal(player, numbers, measure);
  if (num === target) states[id] ??= TaskState.Claimable;
  return { id, num, state: states[id] ?? TaskState.Open };
}

/**
 * Whether the player can do again what a repeated task counts. If not, an unfinished task is not listed. Above the endless
 * tower's last floor there is nothing to fight.
 */
export const canRepeat = (player: Player, kind: PlayerAction, detail = 0): boolean =>
  kind !== PlayerAction.Fight || detail !== BattleType.Tower || tables.TowInfCfg.has(clearedFloorOf(player) + 1);

export const isClaimable = ({ state }: Progress): boolean => state === TaskState.Claimable;

/** Refuses a task that is not claimable; otherwise marks it as claimed. */
export function markClaimed(states: TaskStates, task: Progress): Progress {
  if (!isClaimable(task)) refuse(task.state === TaskState.Claimed ? Refusal.Received : Refusal.NotReached);
  states[task.id] = TaskState.Claimed;
  return { ...task, state: TaskState.Claimed };
}

/** Pushes the tasks that have changed since a client's login. */
export class ProgressWatch {
  /** The task states last sent to each client, by id. */
  private readonly known = new WeakMap<Connection, Map<number, string>>();

  constructor(
    private readonly tasksOf: (player: Player) => Progress[],
    private readonly push: (player: Player, changed: Progress[]) => void,
  ) {}

  /** The members of a feature that keep the watch. The tick covers goals that change without an action, such as power. */
  get hooks(): Required<Pick<Feature, 'onAction' | 'tick'>> {
    return {
      onAction: player => this.check(player),
      tick: game => {
        for (const player of game.everybody()) this.check(player);
      },
    };
  }

  /** The first check of a connection pushes nothing: what was finished before the login is no news. */
  check(player: Player): void {
    const { connection } = player;
    if (!connection) return;
    const known = this.known.get(connection);
    const changed = this.tasksOf(player).filter(task => known?.get(task.id) !== keyOf(task));
    if (!known) this.known.set(connection, new Map());
    for (const task of changed) this.markSent(player, task);
    if (known && changed.length) this.push(player, changed);
  }

  /** For a task that a reply carries. */
  markSent({ connection }: Player, task: Progress): void {
    if (connection) this.known.get(connection)?.set(task.id, keyOf(task));
  }
}

const keyOf = ({ num, state }: Progress): string => `${num} ${state}`;
