/** Creatures that players only fight, with their camps. Their models and portraits have the same names. */
export const BOSS_CAMPS = {
  colossus_moss: 3,
  colossus_lava: 1,
  colossus_void: 5,
  demon: 5,
  boar_brown: 3,
  boar_frost: 6,
  toad_green: 3,
  toad_violet: 5,
  treant_green: 3,
  treant_red: 1,
  yeti_snow: 6,
  yeti_ash: 1,
  wyvern_green: 2,
  wyvern_black: 5,
};

export type Boss = keyof typeof BOSS_CAMPS;
export const BOSSES = Object.keys(BOSS_CAMPS) as Boss[];
