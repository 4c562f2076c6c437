/** What a won level of the blood temple can bring. A merchant's value is also the `type` of its goods. */
export enum EDungeonEvent {
  Null = 0,
  Businessman1 = 1,
  Businessman2 = 2,
  Businessman3 = 3,
  Poker = 4,
}

/** The values of a unit that the main screen shows. */
export enum EDungeonValue {
  Hp = 'curHp',
  Energy = 'curEnergy',
  Level = 'level',
}

export enum TempleSetting {
  /** The list holds counts of manual fights, the JSON one reward for each. */
  Targets = 117001,
  /** Diamonds by the ordinal of the flip. */
  FlipPrices = 117002,
  TakeAllPrice = 117003,
  /** The most stacks of a buff, by attribute. */
  BuffCaps = 117006,
  WelcomeLines = 117010,
}

export const PARTY_SIZE = 4;
export const CARD_COUNT = 5;
/** Full life in percent, and full energy. */
export const FULL = 100;
/** The props that stand for the buffs: attack, life, speed. */
export const BUFF_ITEM_LIST = [11038, 11039, 11040];
