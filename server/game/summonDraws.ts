import type { EFuncType } from '#enums/EFuncType';
import type { LuckySummon } from '#enums/friends';
import { ProtoDef } from '#enums/ProtoDef';
import type { RewardType } from '#enums/RewardType';
import { SummonHeroTimes, SummonSetting } from '#enums/summon';
import type { GItem } from '#formats/records';
import { Template } from '../tables/chat';
import { Refusal } from '../tables/errors';
import { hero } from '../tables/give';
import { postSystemLine, segment, template } from './chat';
import { heroesOf } from './features/heroes';
import { roomOf } from './features/heroRoom';
import { chance } from './fight/chance';
import { shareLuck } from './friends';
import { checkOpen } from './functions';
import type { Game } from './Game';
import { drawWeighted } from './gifts';
import { receive } from './goods';
import type { Player } from './Player';
import { refuse } from './refuse';
import { roleOf } from './role';
import { setting } from './setting';
import { HOUR } from './time/calendar';

// What the summon, the void array, the wishing pool and the lottery share.

const LOG_LENGTH = 30;

export function checkDailyCap(drawnToday: number, count: number): void {
  const cap = setting(SummonSetting.DailyCap);
  if (cap >= 0 && drawnToday + count > cap) refuse(Refusal.Times);
}

export function checkHeroDraw(player: Player, func: EFuncType, drawnToday: number, count: number): void {
  if (count !== SummonHeroTimes.ONCE && count !== SummonHeroTimes.TEN) refuse(Refusal.BadRequest);
  checkOpen(player, func);
  checkDailyCap(drawnToday, count);
  if (heroesOf(player).length + count > roomOf(player).num) refuse(Refusal.BagFull);
}

export const anyOf = <T>(list: readonly T[], random = Math.random): T => list[Math.floor(random() * list.length)];

export const drawByWeight = <T extends { weight: number }>(rows: readonly T[]): T =>
  drawWeighted(rows, ({ weight }) => weight)!;

/** A drawn thing, and the id of the pool's row that gave it. */
export interface Drawn {
  item: GItem;
  rowId: number;
}

export const drawnHero = ({ id, cardId }: { id: number; cardId: number }): Drawn => ({ item: hero(cardId), rowId: id });

/** Unlike `reward`, it keeps equal things apart and in their order: each is a card or a cell of its own. */
export function rewardDraws(player: Player, type: RewardType, drawn: readonly Drawn[], bonus: readonly GItem[]): void {
  const awards = [
    ...drawn.map(({ item, rowId }) => ({ item, content: String(rowId) })),
    ...bonus.map(item => ({ item, content: '' })),
  ].map((award, order) => ({ ...award, order }));
  receive(
    player,
    awards.map(({ item }) => item),
    type,
  );
  player.push(ProtoDef.onAwardShowResp, { type, awards });
}

/**
 * Tells the chat and the player's friends of lucky heroes. `source` names the summon. It is no scrolling notice: that
 * would name the hero to the player before the card has turned.
 */
export function announceLucky(
  player: Player,
  source: string,
  kind: LuckySummon,
  drawn: readonly { cardId: number; isLuckyPrize: number }[],
): void {
  const lucky = drawn.filter(row => row.isLuckyPrize);
  if (lucky.length) shareLuck(player, kind, lucky[0].cardId);
  for (const { cardId } of lucky)
    postSystemLine(
      player,
      template(Template.RareHero, segment.role(player), segment.text(source), segment.heroName(cardId)),
    );
}

/** What computer players won of a pool's shining prizes in the last hours, the oldest first. */
export function sampleLog(game: Game, prizes: readonly { id: number; effect: number }[], seed: number) {
  const random = chance(seed);
  const shining = prizes.filter(row => row.effect);
  return Array.from({ length: 10 }, (_, i) => ({
    name: roleOf(anyOf(game.computers, random)).nick,
    id: anyOf(shining, random).id,
    time: game.now - Math.round((10 - i - random() / 2) * HOUR),
  }));
}

/** Appends to a log, and drops its oldest entries. */
export function addToLog<T>(log: T[], entries: readonly T[]): void {
  log.push(...entries);
  log.splice(0, log.length - LOG_LENGTH);
}
