import { ShockUtils } from '#app/utils/ShockUtils';
import { ATools } from '#core/utils/ATools';
import type { Point } from '#engine';
import type { Node3D } from '#engine/three';
import { BattleBuffType, BattleSide, BattleType, otherSide } from '#enums/battle';

type Point3 = Node3D['position'];

/** Where a figure stands, how it is turned, and how large it is. */
interface Place {
  position: Point3;
  rotation: Point3;
  scale: Point3;
}

/** Red, green, blue and alpha, up to 255. */
type Tint = readonly [number, number, number, number];

const TINTS: Partial<Record<number, Tint>> = {
  [BattleBuffType.Poison]: [183, 233, 171, 255],
  [BattleBuffType.Bleed]: [248, 184, 177, 255],
  [BattleBuffType.Burn]: [244, 206, 84, 140],
  [BattleBuffType.Silence]: [198, 165, 238, 255],
  [BattleBuffType.Disarm]: [164, 233, 221, 233],
};

/** How far an attacker stays from whom it attacks, in front and behind. */
const BEFORE = 1.5;
const BEHIND = 2.5;
/** From the middle of an attacker to that of a slim target when its weapon touches it. */
const REACH = 1.05;

const copy = ({ x, y, z }: Point3): Point3 => ({ x, y, z });
const keyOf = (side: string | number, slot: string | number): string => `${Number(side)}_${Number(slot)}`;

/** Here the player's heroes fight one by one, all in the same place. */
const DUNGEON = 0;

/** The field's marker nodes by name, with the layout and slot that each marks. Slot 0 is the totem's. */
const MARKS: [name: RegExp, place: (found: string[]) => [layout: number, key: string]][] = [
  [/dilaohero_1_1/, () => [DUNGEON, keyOf(1, 1)]],
  [/^hero_(\d+)_(\d+)/, ([, side, slot]) => [1, keyOf(side, slot)]],
  [/effect_monster2/, () => [1, keyOf(1, 0)]],
  [/effect_monster1/, () => [1, keyOf(2, 0)]],
  [/type([2-5])_(\d+)/, ([, layout, slot]) => [Number(layout), keyOf(2, slot)]],
];

const NOWHERE: Place = { position: ATools.getZero(), rotation: ATools.getZero(), scale: { x: 1, y: 1, z: 1 } };

/** Formation positions, read from the field's markers. The player's side is the lower one. */
export class BattleConf {
  /** By layout and place; empty until the stage was read. */
  private static readonly places = new Map<string, Place>();
  private static posSceneMid = NOWHERE.position;
  static posUpMid = NOWHERE.position;
  static posDownMid = NOWHERE.position;
  /** Where blasts come down on each side. */
  static posEffDownList: readonly Point3[] = [];
  static posEffUpList: readonly Point3[] = [];

  /** Reads the marks of the battle's stage, once: all later stages have the same. */
  static initPos(stage: Node3D): void {
    if (BattleConf.places.size) return;
    for (const mark of stage.children) BattleConf.read(mark);
    const take = (name: string): Point3 => {
      const mark = stage.find(name);
      const position = copy(mark?.position ?? NOWHERE.position);
      mark?.destroy();
      return position;
    };
    BattleConf.posSceneMid = take('effect_mid');
    BattleConf.posUpMid = take('effect_act');
    BattleConf.posDownMid = take('effect_def');
    const spots = (name: string) => stage.find(name)?.children.map(({ position }) => copy(position)) ?? [];
    BattleConf.posEffDownList = spots('effect_act_aoe');
    BattleConf.posEffUpList = spots('effect_def_aoe');
  }

  private static read(mark: Node3D): void {
    for (const [name, placeOf] of MARKS) {
      const found = mark.name.match(name);
      if (!found) continue;
      const { position, rotation, scale } = mark;
      const place = { position: copy(position), rotation: copy(rotation), scale: copy(scale) };
      BattleConf.places.set(String(placeOf(found)), place);
      mark.active = false;
      return;
    }
  }

  // --- Places ------------------------------------------------------------------------------

  private static placeOf(side: BattleSide, slot: number, layout: number, fightType: number): Place {
    const isOwn = side === BattleSide.SideDown;
    if (isOwn && fightType === BattleType.DUNGEON) return BattleConf.find(DUNGEON, keyOf(1, 1)) ?? NOWHERE;
    const key = keyOf(side, slot + 1);
    // The other layouts have no place for a totem.
    return BattleConf.find(isOwn ? 1 : layout, key) ?? BattleConf.find(1, key) ?? NOWHERE;
  }
  private static find(layout: number, key: string): Place | undefined {
    return BattleConf.places.get(String([layout, key]));
  }

  /** The slot counts from 0. Only enemies have several layouts. */
  static getPosition(side: BattleSide, slot: number, layout: number, fightType: number): Point3 {
    return copy(BattleConf.placeOf(side, slot, layout, fightType).position);
  }
  static getRotation(side: BattleSide, slot: number, layout: number, fightType: number): Point3 {
    return copy(BattleConf.placeOf(side, slot, layout, fightType).rotation);
  }
  static getScale(side: BattleSide, slot: number, layout: number, fightType: number): Point3 {
    return copy(BattleConf.placeOf(side, slot, layout, fightType).scale);
  }
  /** How a unit is turned that looks backwards: as those on the other side are. */
  static getReverseRotation(side: BattleSide): Point3 {
    return BattleConf.getRotation(otherSide(side), -1, 1, BattleType.Main);
  }

  /** In front of a target of that side; its width keeps the attacker away. */
  static getAttackPos(side: BattleSide, { x, y, z }: Point3, width = 0): Point3 {
    return { x, y, z: side === BattleSide.SideDown ? z + BEFORE + width : z - BEFORE - width };
  }
  static getAttackReversePos(side: BattleSide, { x, y, z }: Point3, width = 0): Point3 {
    return { x, y, z: side === BattleSide.SideDown ? z - BEHIND + width : z + BEHIND - width };
  }

  /** Where an attacker's weapon touches a target of that breadth, on the way between them. */
  static getTouchPos({ x, y, z }: Point3, breadth: number, from: Point3): Point3 {
    const far = Math.hypot(from.x - x, from.z - z) || 1;
    const share = Math.min(1, (REACH + breadth) / far);
    return { x: x + (from.x - x) * share, y, z: z + (from.z - z) * share };
  }

  static getCenter(): Point3 {
    return copy(BattleConf.posSceneMid);
  }
  static sideCenter(side: BattleSide): Point3 {
    return copy(side === BattleSide.SideDown ? BattleConf.posDownMid : BattleConf.posUpMid);
  }

  // --- Looks -------------------------------------------------------------------------------

  static getBuffColor(buffType: number): Tint | undefined {
    return TINTS[buffType];
  }

  /** How the screen shakes when a side is hit. */
  static getShockScreenPosList(isStrong: boolean, side: BattleSide): readonly Point[] {
    if (side === BattleSide.SideDown) return isStrong ? ShockUtils.shock3_2 : ShockUtils.shock1_2;
    return isStrong ? ShockUtils.shock3_1 : ShockUtils.shock1_1;
  }
}
