import { EFuncType } from '#enums/EFuncType';
import type { CityBuilding } from '../CityBuilding';
import type { BuildBase } from './BuildBase';
import { BuildDungeon } from './BuildDungeon';
import { BuildMine } from './BuildMine';
import { BuildWorldBoss, BuildYuanZheng } from './BuildPeriod';
import { BuildLarge } from './enlarge';

const CONTROLLERS: Partial<Record<EFuncType, new (node: CityBuilding) => BuildBase>> = {
  [EFuncType.SuperTask]: BuildLarge,
  [EFuncType.EMengDiGong]: BuildLarge,
  [EFuncType.Dungeon]: BuildDungeon,
  [EFuncType.SingleMine]: BuildMine,
  [EFuncType.WorldBoss]: BuildWorldBoss,
  [EFuncType.YuanZheng]: BuildYuanZheng,
};

/** What the function adds to its building; most add nothing. */
export function makeController(node: CityBuilding): BuildBase | null {
  const Controller = CONTROLLERS[node.func as EFuncType];
  return Controller ? new Controller(node) : null;
}
