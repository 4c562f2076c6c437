/**
 * What the cells of a table hold. A table is described by an object of these forms (`{ level: num, cost: items }`):
 * its keys name the columns in the order of the cells, its type is the type of a record.
 */
export const form = <T>(): T => null as T;

/** Something owned, won or paid: a kind (`RoleAttrEnum`), the id within the kind, an amount. */
export interface GItem {
  attr: number;
  id: number;
  num: number;
}

/** An item that a fight or a chest may drop; kind 999 names a group of drops. */
export interface DropItem extends GItem {
  prob: number;
  activityid: number;
}

/** What an attribute gains: `type` 1 is a value, 2 a share in ten-thousandths. */
export interface Gain {
  type: number;
  attr: number;
  num: number;
}

/** Heroes to give away: `type` says how `value` picks them. */
export interface Need {
  type: number;
  value: number;
  num: number;
}

/** All that are named must be reached. Of a list of conditions, one is enough. */
export interface Condition {
  lv?: number;
  vip?: number;
  /** Days since the game server opened. */
  server?: number;
  /** Level of the guild. */
  guild?: number;
  power?: number;
  /** Floor of the tower. */
  tower?: number;
  /** Level and star of the best hero. */
  cardLv?: number;
  cardStar?: number;
  /** Shops only. */
  supMar?: number;
  towerStar?: number;
}

export const num = form<number>();
export const nums = form<number[]>();
export const text = form<string>();
/** The id of a language text; 0 is none. */
export const lan = form<number>();
export const item = form<GItem>();
export const items = form<GItem[]>();
export const attr = form<Gain>();
export const attrs = form<Gain[]>();
export const need = form<Need>();
export const needs = form<Need[]>();
export const cons = form<Condition[]>();
/** Differs from row to row. */
// biome-ignore lint/suspicious/noExplicitAny: the row's kind says what it is
export const json = form<any>();
/** Nobody reads it. Who does so first gives it its form. */
export const unread = form<unknown>();
