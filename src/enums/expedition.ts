/** Constants of the void expedition that client and server share. */
export const FLOORS = 15;
export const CHEST_FLOORS = [4, 7, 10, 14, 15] as const;
/** Easy, normal and hard. */
export const DEGREES = [1, 2, 3] as const;
/** Full health and full energy. */
export const FULL_POINTS = 100;

export enum ExpeditionProp {
  Health = 11024,
  Energy = 11025,
  Revival = 11026,
}
/** By the `type` of the prop screen. */
export const EXPEDITION_PROPS = [ExpeditionProp.Health, ExpeditionProp.Energy, ExpeditionProp.Revival] as const;

/** Whether a prop has anything to do for a hero. */
export function isPropUseful(prop: ExpeditionProp, { hp, energy }: { hp: number; energy: number }): boolean {
  if (prop === ExpeditionProp.Revival) return hp <= 0;
  return hp > 0 && (prop === ExpeditionProp.Health ? hp : energy) < FULL_POINTS;
}

/** Ids in `GlobalCfg`. */
export enum ExpeditionSetting {
  MaxLent = 110008,
  MaxBorrowed = 110009,
  /** An assist hero may have so many percent of the power of the player's best hero. */
  AssistPercent = 110011,
  Rebirths = 110012,
  MaxReborn = 110013,
  RebirthPrices = 110014,
}
