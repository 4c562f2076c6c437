/** When the world boss can be fought, in server seconds. */
export class WorldBossData {
  static nextOpenTime = 0;
  static closeTime = 0;

  /** At logout. The times stay: they are the same for everybody. */
  static clear(): void {}
}
