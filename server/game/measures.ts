import { lastWonStageOf } from './features/campaign';
import { heroesOf } from './features/heroes';
import { clearedFloorOf } from './features/tower';
import { friendsOf } from './friends';
import type { Player } from './Player';
import { actionTotal, PlayerAction } from './playerActions';
import { roleOf } from './role';
import { starOf } from './startingHeroes';

/** A player's progress towards a kind of goal. `detail` is the first of a row's two numbers, else 0. */
export type Measure = (player: Player, detail: number) => number;

const totalOf =
  (kind: PlayerAction): Measure =>
  (player, detail) =>
    actionTotal(player, kind, detail);

/** By the names of `AchieveGoal`, `CampGoal`, `TargetGoal` and `VipGoal`. */
export const measures = {
  RoleLevel: player => roleOf(player).level,
  Power: player => roleOf(player).power,
  Friends: player => friendsOf(player).length,
  Stage: player => lastWonStageOf(player),
  TowerFloor: player => clearedFloorOf(player),

  HeroLevel: player => Math.max(0, ...heroesOf(player).map(({ level }) => level)),
  HeroesOfLevel: (player, least) => heroesOf(player).filter(({ level }) => level >= least).length,
  HeroesOfStar: (player, least) => heroesOf(player).filter(({ cardId }) => starOf(cardId) >= least).length,
  EquipmentWorn: player => heroesOf(player).flatMap(({ equipId }) => equipId).length,
  ArtifactsWorn: player => heroesOf(player).filter(({ churingaId }) => churingaId).length,
  CrystalsOpened: player => heroesOf(player).filter(({ crisId }) => crisId).length,

  Login: totalOf(PlayerAction.Login),
  CollectIdle: totalOf(PlayerAction.CollectIdle),
  QuickExplore: totalOf(PlayerAction.QuickExplore),
  Summon: totalOf(PlayerAction.Summon),
  StarUps: totalOf(PlayerAction.HeroStarUp),
  Forge: totalOf(PlayerAction.ForgeEquipment),
  Wins: totalOf(PlayerAction.Win),
  Wish: totalOf(PlayerAction.Wish),
  Spend: totalOf(PlayerAction.Spend),
} satisfies Record<string, Measure>;

/** Measures a goal, up to its target: the last of its row's numbers. */
export const measureGoal = (player: Player, numbers: readonly number[], measure: Measure): number =>
  Math.min(numbers.at(-1)!, measure(player, numbers.length > 1 ? numbers[0] : 0));
