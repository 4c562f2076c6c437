import type { GItem } from '#formats/records';
import { hero, prop } from './give';
import { roster } from './heroes';
import { Item } from './items';

// What the activities' rows give, in short.

const amountOf =
  (item: Item) =>
  (num: number): GItem =>
    prop(item, num);

export const tickets = amountOf(Item.HighTicket);
export const spirit = amountOf(Item.Spirit);
export const stones = amountOf(Item.BreakStone);
export const voidCrystals = amountOf(Item.VoidCrystal);
export const luckCoins = amountOf(Item.LuckCoin);
export const starCoins = amountOf(Item.HighLuckCoin);
export const powder = amountOf(Item.CrystalPowder);
export const totemPieces = amountOf(Item.TotemBlood);
export const arenaTickets = amountOf(Item.ArenaTicket);

export const fiveStarCard = (name: string): number => roster.find(each => each.name === name)!.id * 100 + 5;
export const fiveStar = (name: string): GItem => hero(fiveStarCard(name));
