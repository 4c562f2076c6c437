import type { Node } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import type { CityBuilding } from './CityBuilding';

/** These have room for a bubble well inside their right edge. */
const INSIDE: ReadonlySet<EFuncType> = new Set([EFuncType.FZ_XuKong, EFuncType.Dungeon, EFuncType.EMengDiGong]);
/** On all others it rises above the roof. */
const BELOW_ROOF: ReadonlySet<EFuncType> = new Set([
  EFuncType.Dungeon,
  EFuncType.WorldBoss,
  EFuncType.JJC,
  EFuncType.SingleMine,
  EFuncType.FZ_XuKong,
  EFuncType.FZ_ZhaoHuan,
  EFuncType.YuanZheng,
]);

/** Puts a bubble where it hides little of its building. */
export function placeBubble(bubble: Node, { func, x, y, width, pivotX, pivotY }: CityBuilding): void {
  const left = func === EFuncType.JJC ? 0 : width - bubble.width * (INSIDE.has(func) ? 2 : 1);
  const top = BELOW_ROOF.has(func) ? 0 : -bubble.height / 2;
  bubble.moveTo(x - pivotX + left, y - pivotY + top);
}
