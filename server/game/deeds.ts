import { keep, type Player } from './Player';

/** What players do that tasks and activities count. The values are saved, so they are texts. */
export enum Deed {
  /** Recorded by `sendFight`; `detail` is the `BattleType`. A series counts once. */
  Fight = 'fight',
  Win = 'win',
  /** Recorded by `pay`; `detail` is the kind of goods, `id` their id. */
  Spend = 'spend',
  LevelUp = 'levelUp',
  HeroLevelUp = 'heroLevelUp',
  CollectIdle = 'collectIdle',
  /** `amount` is the number of draws, `detail` the function id of the summon or the wishing pool. */
  Summon = 'summon',
  Wish = 'wish',
  /** `detail` is the shop's function id. */
  Purchase = 'purchase',
  /** `amount` is the money paid, `detail` the offer's function id. */
  Recharge = 'recharge',
  GoldTouch = 'goldTouch',
  /** `amount` is the number of draws. */
  SpiritPrayer = 'spiritPrayer',
  /** `detail` is the star that the hero reaches, by a star-up or a composition. */
  HeroStarUp = 'heroStarUp',
  HeroResolve = 'heroResolve',
  ForgeEquipment = 'forgeEquipment',
  SendHeart = 'sendHeart',
  Chat = 'chat',
  /** `detail` is the kind of donation. */
  GuildDonation = 'guildDonation',
}

export interface DeedRecord {
  kind: Deed;
  /** How often, or how much. */
  amount: number;
  detail: number;
  id: number;
}

const totalsOf = keep('deeds', (): Record<string, number> => ({}));

const keyOf = (kind: Deed, detail?: number): string => (detail ? `${kind}:${detail}` : kind);

/** Tells every feature's `onDeed` what a player has done. Call it after the state has changed. */
export function recordDeed(player: Player, kind: Deed, facts: Partial<Omit<DeedRecord, 'kind'>> = {}): void {
  const deed = { kind, amount: 1, detail: 0, id: 0, ...facts };
  const totals = totalsOf(player);
  for (const key of new Set([keyOf(kind), keyOf(kind, deed.detail)])) totals[key] = (totals[key] ?? 0) + deed.amount;
  for (const listener of player.game.deedListeners) listener(player, deed);
}

/** The sum of a player's deeds of a kind since the role's creation; with `detail`, of those only. */
export const deedTotal = (player: Player, kind: Deed, detail?: number): number =>
  totalsOf(player)[keyOf(kind, detail)] ?? 0;
