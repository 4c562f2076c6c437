/** Rules of hero gear that the client and the server share. */

/** Weapon, armour, shoes, accessory. */
export const EQUIP_PARTS = [1, 2, 3, 4];
export const MING_TYPES = [1, 2, 3, 4, 5];

/** In place of a kind or an id in a wear or take-off request: every slot. */
export const ALL_SLOTS = -1;

/** The hero level that opens the crystal. */
export const CRYSTAL_LEVEL = 40;

export const CASTING_PLAYER_LEVEL = 100;
/** The hero star that casting needs where the function's row names none. */
export const CASTING_STAR = 10;
/** The least quality of a piece that can be cast. */
export const CASTING_QUALITY = 6;
export const TOP_CASTING = 5;

/** The one-key compose names a part by this number plus the part. */
export const COMPOSE_CHAIN_BASE = 1200;

export enum ComposeRecordType {
  OneKey = 0,
  Plain = 1,
}

/** The place that opened an inscription's details. It decides their buttons. */
export enum MingFrom {
  Worn = 0,
  Bag = 1,
  Album = 2,
  Choice = 3,
  ItemIcon = 4,
  OtherHero = 5,
}
