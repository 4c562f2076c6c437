import { C, rowsOf } from '#core/config/C';
import { PathMgr } from '#core/utils/PathMgr';
import { clamp, type Image, type Node } from '#engine';

/** The heat level of the band that holds a number: a hero's likes, or its rank by likes. */
export const heatOf = (value: number): number =>
  rowsOf(C.HeroRankCfg).find(({ maxRank, minRank }) => maxRank <= value && value <= minRank)?.level ?? 0;

/** Each heat level lights half a flame. */
export function showHeat(flames: Node, heat: number): void {
  for (const [i, flame] of (flames.children as Image[]).entries())
    flame.src = PathMgr.getComUiPath(`com_fire_${clamp(0, 2, heat - 2 * i)}`);
}
