/**
 * What the cells of a table hold, by an empty one. So a table is described by its empty record: the keys are the
 * columns in the order of the cells, the type is the type of every record.
 */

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

/** A `Gain` that grows by `upNum` with each level. */
export interface SkillGain {
  type: number;
  attr: number;
  upNum: number;
}

/** Heroes to spend: `type` says how `value` selects them. */
export interface Need {
  type: number;
  value: number;
  num: number;
}

/** Heroes of a camp and a star; `job` 0 is any. */
export interface HeroNeed {
  team: number;
  job: number;
  star: number;
  num: number;
}

/** All fields that are present must hold. In a list of conditions, one is enough. */
export interface Condition {
  lv?: number;
  vip?: number;
  /** Days since the game server opened. */
  server?: number;
  /** Any guild. */
  guild?: number;
  power?: number;
  /** Floor of the tower. */
  tower?: number;
  /** Level or star of the hero that the question is about. */
  cardLv?: number;
  cardStar?: number;
  /** The level from which a private chat shows; no condition. */
  twoLv?: number;
  /** Of shops: the level of the market, and stars of the eternal tower. */
  supMar?: number;
  towerStar?: number;
}

export const num: number = 0;
export const nums: number[] = [];
export const text: string = '';
/** The id of a language text; 0 is none. */
export const lan: number = 0;
export const item: GItem = { attr: 0, id: 0, num: 0 };
export const items: GItem[] = [];
export const attr: Gain = { type: 0, attr: 0, num: 0 };
export const attrs: Gain[] = [];
export const skillGains: SkillGain[] = [];
export const need: Need = { type: 0, value: 0, num: 0 };
export const needs: Need[] = [];
export const cons: Condition[] = [];
/** Differs from row to row. */
// biome-ignore lint/suspicious/noExplicitAny: the row's kind says what it is
export const json: any = null;
/** Entries that differ from row to row. */
// biome-ignore lint/suspicious/noExplicitAny: the row's kind says what they are
export const jsons: any[] = [];
/** A column that the client does not read. Give it a type when it is first used. */
export const unread: unknown = null;

/** What the tables of activities begin with: the row, the activity, and its period. */
export const period = { id: num, busActId: num, num: num };
