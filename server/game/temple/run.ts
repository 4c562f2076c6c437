import { BattleAttrType } from '#enums/battle';
import { EFuncType } from '#enums/EFuncType';
import { ProtoDef } from '#enums/ProtoDef';
import { BUFF_ITEM_LIST, EDungeonEvent, FULL, TempleSetting } from '#enums/temple';
import type { RetainHero, TempleBuff, TempleGoods } from '#formats/messages/temple';
import type { Cfg, GItem } from '#formats/records';
import { tables } from '../../tables';
import { monsterAttributes, powerOfAttributes } from '../../tables/attributes';
import { LevelKind, templeRefusals } from '../../tables/temple';
import { TEMPLE, timesOf } from '../features/clocks';
import { powerOf } from '../features/heroes';
import { monstersOf, type Seat } from '../fight';
import { checkOpen } from '../functions';
import { keep, type Player } from '../Player';
import { refuse } from '../refuse';
import { drawByWeight } from '../summonDraws';

// One player's way through one opening of the blood temple.

export interface PartyHero {
  /** The hero as it was when the party was saved. */
  seat: Seat;
  unit: RetainHero;
}

const newRun = (endTime: number) => ({
  endTime,
  party: [] as PartyHero[],
  useGrid: -1,
  level: 1,
  /** Empty once the last level is passed. */
  monsters: [] as readonly Seat[],
  buffs: [] as TempleBuff[],
  handTimes: 0,
  claimed: [] as number[],
  shop: [] as TempleGoods[],
  /** The goods of the last level's merchants that the client has not asked for yet. They are in the shop too. */
  offers: [] as TempleGoods[],
  /** The last card draw, by position; null once taken. */
  cards: [] as (GItem | null)[],
});
export type Run = ReturnType<typeof newRun>;

const { codes } = templeRefusals;

/** Sample and computer players have been here before, and got as far as their power allows. */
export const templeOf = keep('temple', player => ({
  bestLevel: player.isBeginner ? 0 : Math.min(tables.TempleCfg.size, Math.round(Math.sqrt(powerOf(player) / 210))),
  run: newRun(0),
}));

/** The run of the current opening; undefined while the temple is closed. */
export function currentRun(player: Player): Run | undefined {
  const { isOpen, closes } = timesOf(TEMPLE, player.game.now);
  if (!isOpen) return undefined;
  const temple = templeOf(player);
  if (temple.run.endTime !== closes) temple.run = newRun(closes);
  return temple.run;
}

export function openRun(player: Player): Run {
  checkOpen(player, EFuncType.Dungeon);
  return currentRun(player) ?? refuse(codes.Closed);
}

export function startedRun(player: Player): Run {
  const run = openRun(player);
  return run.party.length ? run : refuse(codes.NoParty);
}

/** The hero who fights next. Refuses when there is nobody left to fight, on either side. */
export function fighterOf(run: Run): PartyHero {
  if (!run.monsters.length) refuse(codes.Passed);
  return run.party.find(({ unit }) => unit.grid === run.useGrid) ?? refuse(codes.Fallen);
}

export const levelOf = ({ level }: Run): Cfg<'TempleCfg'> => tables.TempleCfg.get(level)!;

export function enterLevel(player: Player, run: Run, level: number): void {
  const temple = templeOf(player);
  run.level = level;
  run.monsters = monstersOf(levelOf(run).monsterId).seats;
  temple.bestLevel = Math.max(temple.bestLevel, level);
}

/** Life in percent, rounded up so that only the dead have 0. */
export const strengthOf = ({ hp = 1, maxHp = 1, energy = 0 }: Seat) => ({
  curHp: Math.ceil((FULL * hp) / maxHp),
  curEnergy: Math.min(FULL, energy),
});

export const monsterUnits = ({ monsters }: Run): RetainHero[] =>
  monsters.map(seat => ({
    grid: seat.slot,
    cardId: seat.cardId,
    level: seat.level,
    power: powerOfAttributes(tables, monsterAttributes(tables, seat.cardId, seat.level)),
    ...strengthOf(seat),
  }));

// --- Buffs ---------------------------------------------------------------------------------------

const gainOf = (buffId: number): { attr: number; num: number } => tables.PropCfg.get(buffId)!.value[0];

function addBuff(run: Run, property: number): void {
  const cap = Number(tables.GlobalCfg.get(TempleSetting.BuffCaps)!.mapValue![gainOf(property).attr]);
  const buff = run.buffs.find(one => one.property === property);
  if (buff) buff.value = Math.min(cap, buff.value + 1);
  else run.buffs.push({ property, value: 1 });
}

/** The hero as it enters a fight: with the buffs, its wounds and its energy. */
export function fightingSeat({ buffs }: Run, { seat, unit }: PartyHero): Seat {
  const attributes = { ...seat.attributes };
  for (const { property, value } of buffs) {
    const { attr, num } = gainOf(property);
    attributes[attr] = Math.round((attributes[attr] ?? 0) * (1 + (num * value) / 10_000));
  }
  const maxHp = attributes[BattleAttrType.MaxHp]!;
  return { ...seat, attributes, maxHp, hp: Math.floor((maxHp * unit.curHp) / FULL), energy: unit.curEnergy };
}

// --- What a level brings -------------------------------------------------------------------------

/** Puts a random goods of one of the merchant kinds into the shop. */
export function stockGoods(player: Player, run: Run, kinds: readonly number[]): TempleGoods {
  const { id } = drawByWeight([...tables.TempleShopCfg.values()].filter(({ type }) => kinds.includes(type)));
  const goods = { goodsCode: player.game.state.nextId(), goodsId: id };
  run.shop.push(goods);
  return goods;
}

function eventsOf({ id, type }: Cfg<'TempleCfg'>): EDungeonEvent[] {
  const hasCards = type === LevelKind.Lord || id % 4 === 0;
  const hasMerchant = type !== LevelKind.Guard || id % 3 === 0;
  // The harder the level, the better its merchant: the two kinds have the same numbers.
  return [...(hasCards ? [EDungeonEvent.Poker] : []), ...(hasMerchant ? [type] : [])];
}

function shuffled<T>(items: readonly T[]): T[] {
  const left = [...items];
  return items.map(() => left.splice(Math.floor(Math.random() * left.length), 1)[0]);
}

/** Gives the buff of a passed level, if it has one, and moves on to the next level. */
export function leaveLevel(player: Player, run: Run): void {
  if (run.level % 2 === 0) addBuff(run, BUFF_ITEM_LIST[(run.level / 2) % BUFF_ITEM_LIST.length]);
  if (tables.TempleCfg.has(run.level + 1)) enterLevel(player, run, run.level + 1);
  else run.monsters = [];
}

/** Draws the events of the current level and leaves it. The caller pays its reward. */
export function passLevel(player: Player, run: Run): { event: EDungeonEvent[]; pokers: GItem[] } {
  const level = levelOf(run);
  const event = eventsOf(level);
  const pokers = event.includes(EDungeonEvent.Poker) ? level.pokerReward : [];
  run.cards = shuffled(pokers);
  run.offers = event.filter(kind => kind !== EDungeonEvent.Poker).map(kind => stockGoods(player, run, [kind]));
  leaveLevel(player, run);
  return { event, pokers };
}

/** The shop follows the merchant, so that the client's red point sees the new goods. */
export function pushMerchant(player: Player, run: Run, goods: TempleGoods[]): void {
  player.push(ProtoDef.DungeonMerchantReq, { isMerchant: true, goods });
  player.push(ProtoDef.DungeonMerchantReq, { isMerchant: false, goods: run.shop });
}
