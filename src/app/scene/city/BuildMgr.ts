import type { Point } from '#engine';
import type { SceneNode } from '#formats/scene';
import type { CityBuilding } from './CityBuilding';
import type { CityRoot } from './CityRoot';
import type { MainCity } from './MainCity';

/** Finds the city's buildings by function, for code that has no reference to the city. */
export class BuildMgr {
  static root: CityRoot | null = null;
  static mCity: MainCity | null = null;
  static readonly buildMaps = new Map<number, CityBuilding>();

  /** Registers a new city in place of the previous one. */
  static init(root: CityRoot): void {
    BuildMgr.root = root;
    BuildMgr.buildMaps.clear();
  }

  /** Forgets the city when it goes, unless another one has taken its place. */
  static leave(root: CityRoot): void {
    if (BuildMgr.root !== root) return;
    BuildMgr.root = BuildMgr.mCity = null;
    BuildMgr.buildMaps.clear();
  }

  static createBuild(data: SceneNode): void {
    const building = BuildMgr.root?.addBuilding(data);
    if (building) BuildMgr.buildMaps.set(building.buidingFunc, building);
  }

  static getBuild(func: number): CityBuilding | undefined {
    return BuildMgr.buildMaps.get(func);
  }

  static getBuildPos(func: number): Point | undefined {
    const building = BuildMgr.getBuild(func);
    return building && { x: building.x, y: building.y };
  }

  /** Brings a building into the middle of the screen. */
  static showMoveBuild(func: number): void {
    BuildMgr.mCity?.localPos(func);
  }

  static updateState(): void {
    for (const building of BuildMgr.buildMaps.values()) building.updateState();
  }

  /** Redraws a building's countdown. */
  static onRefreshBuild(func: number): void {
    BuildMgr.getBuild(func)?.onRefresh();
  }

  /** Moves the bubble from one function to another. 0 is none. */
  static showBFunTips(show: number, hide: number): void {
    if (show === hide) return;
    BuildMgr.getBuild(show)?.showFunTips();
    BuildMgr.getBuild(hide)?.showFunTips(false);
  }
}
