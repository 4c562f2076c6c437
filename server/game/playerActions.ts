import type { BattleType } from '#enums/battle';
import { keep, type Player } from './Player';
import { keepDaily, keepWeekly } from './time/periodic';

/** What players do that tasks and activities count. The values are saved, so they are texts. */
export enum PlayerAction {
  /** Once for each day on which the player is online. */
  Login = 'login',
  /** `detail` is the `BattleType`. A series counts once, and a sweep counts as a won fight. */
  Fight = 'fight',
  Win = 'win',
  /** Recorded by `pay`; `detail` is the kind of goods, `id` their id. */
  Spend = 'spend',
  LevelUp = 'levelUp',
  HeroLevelUp = 'heroLevelUp',
  CollectIdle = 'collectIdle',
  QuickExplore = 'quickExplore',
  /** `amount` is the number of draws, `detail` the function id of the summon or the wishing pool. */
  Summon = 'summon',
  Wish = 'wish',
  /** `detail` is the shop's function id; the shops of activities have none. */
  Purchase = 'purchase',
  /** `amount` is the money paid, `detail` the offer's function id. */
  Recharge = 'recharge',
  GoldTouch = 'goldTouch',
  /** `amount` is the number of draws. */
  SpiritPrayer = 'spiritPrayer',
  /** `detail` is the star that the hero reaches, by a star-up or a composition, and `id` the new card. */
  HeroStarUp = 'heroStarUp',
  /** A hero came as a reward or from a summon. `detail` is its star, `id` its card. */
  GainHero = 'gainHero',
  /** `detail` is the difficulty, `id` the stage that was won. */
  ExpeditionStage = 'expeditionStage',
  HeroResolve = 'heroResolve',
  ForgeEquipment = 'forgeEquipment',
  SendHeart = 'sendHeart',
  Chat = 'chat',
  /** `detail` is the kind of donation. */
  GuildDonation = 'guildDonation',
  /** A bounty task's reward was paid; `detail` is its star. */
  Bounty = 'bounty',
  SignIn = 'signIn',
  /** The reward of a daily (`detail` 1) or weekly (2) task was claimed. */
  TaskClaim = 'taskClaim',
}

export interface ActionRecord {
  kind: PlayerAction;
  /** How often, or how much. */
  amount: number;
  detail: number;
  id: number;
}

type Sums = Record<string, number>;

const totalsOf = keep('actions', (): Sums => ({}));
const todayOf = keepDaily('actionsToday', (): Sums => ({}));
const weekOf = keepWeekly('actionsThisWeek', (): Sums => ({}));

const keyOf = (kind: PlayerAction, detail?: number): string => (detail ? `${kind}:${detail}` : kind);

/** Passes a player's action to every feature's `onAction`. Call it after the state has changed. */
export function recordAction(
  player: Player,
  kind: PlayerAction,
  facts: Partial<Omit<ActionRecord, 'kind'>> = {},
): void {
  const action = { kind, amount: 1, detail: 0, id: 0, ...facts };
  for (const sums of [totalsOf(player), todayOf(player), weekOf(player)])
    for (const key of new Set([keyOf(kind), keyOf(kind, action.detail)])) sums[key] = (sums[key] ?? 0) + action.amount;
  for (const listener of player.game.actionListeners) listener(player, action);
}

/** `sendFight` calls it. Sweeps, and modes that send their reports in another way, call it themselves. */
export function recordFight(player: Player, type: BattleType, isWon = true, amount = 1): void {
  recordAction(player, PlayerAction.Fight, { detail: type, amount });
  if (isWon) recordAction(player, PlayerAction.Win, { detail: type, amount });
}

/** The sum of a player's actions of a kind in some period; with `detail`, of those only. */
export type ActionCount = (player: Player, kind: PlayerAction, detail?: number) => number;

const countIn =
  (sumsOf: (player: Player) => Sums): ActionCount =>
  (player, kind, detail) =>
    sumsOf(player)[keyOf(kind, detail)] ?? 0;

/** Since the role's creation. */
export const actionTotal = countIn(totalsOf);
export const actionsToday = countIn(todayOf);
export const actionsThisWeek = countIn(weekOf);
