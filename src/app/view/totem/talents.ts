import type { TotemRecord } from '#app/components/extend/TotemIcon';
import { TotemData } from '#app/data/TotemData';
import { sayError } from '#core/common/log';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { settingList } from '#core/config/setting';
import { PathMgr } from '#core/utils/PathMgr';
import type { Image, Node } from '#engine';

export const ORDERS = [1, 2, 3, 4];

/** The first active level of each stage. */
export const stageLevels = (): number[] => settingList(112001);
/** The active level that opens each passive talent. */
export const openingLevels = (): number[] => settingList(112003);

/** From 1 to 4; 0 for an inactive totem. */
export const stageOf = (level: number): number => level && TotemData.getQuality(level) - 3;

export function showStars(stars: Node, lit: number): void {
  for (const order of ORDERS)
    (stars.childAt(order - 1) as Image).src = PathMgr.getRes(`totem/totem_q${order <= lit ? 1 : 2}.png`);
}

/** A talent at one level, ready to be shown. */
export interface Talent {
  icon: string;
  name: string;
  level: number;
  des: string;
}

const iconOf = (totem: number, file?: string): string => PathMgr.getSkillIcon(file || `icon_skill_${totem}.png`);
const missing = (level: number): Talent => ({ icon: '', name: '', level, des: '' });

export function activeTalent(totem: number, level: number): Talent {
  const id = TotemData.getUpgradeConfig(totem, level)?.skill ?? 0;
  const skill = C.SkillCfg[id];
  if (skill) return { icon: iconOf(totem, skill.icon), name: L.getLan(skill.name), level, des: L.getLan(skill.desc) };
  sayError('skillCfg == null,id', id);
  return missing(level);
}

export function passiveTalent(totem: number, order: number, level: number): Talent {
  const row = TotemData.getSkillUpgradeConfig(totem, order, level);
  if (row) return { icon: iconOf(totem, row.icon), name: L.getLan(row.name), level, des: L.getLan(row.des) };
  sayError('totemHaroCfg == null', totem, order, level);
  return missing(level);
}

/** All four passive talents; those that the totem lacks are at level 1. */
export const passiveTalents = ({ id, passives }: TotemRecord): Talent[] =>
  ORDERS.map(place => {
    const { order, level } = passives[place - 1] ?? { order: place, level: 1 };
    return passiveTalent(id, order, level);
  });
