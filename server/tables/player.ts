import { EFuncType } from '#enums/EFuncType';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { GItem } from '#formats/records';
import { functions, levelOfFunction } from './functions';
import { equipId } from './gearIds';
import { diamonds, give, gold, prop } from './give';
import { Item } from './items';
import type { Seed, Seeds } from './seeds';
import { upTo } from './upTo';

const TOP_LEVEL = 150;
const levels = upTo(TOP_LEVEL);

/** What a level asks for. The idle earnings grow too, so that a new function opens every day or two. */
const expAt = (level: number): number => 100 + Math.round(1.5 * level ** 2.5) * 10;

/** The level that opens a function also brings what its first steps cost. */
const SUPPLIES: Partial<Record<number, GItem[]>> = {
  [levelOfFunction(EFuncType.EquipCompose)]: [give(RoleAttrEnum.Equip, 3, equipId(1, 1))],
  [levelOfFunction(EFuncType.Fountain)]: [prop(Item.LuckCoin, 3)],
  [levelOfFunction(EFuncType.FZ_XuKong)]: [prop(Item.VoidCrystal)],
  [levelOfFunction(EFuncType.Totem)]: [prop(Item.TotemBlood, 50)],
};

/** Every fifth level brings a little more. */
const prizes = (level: number): GItem[] => [
  gold(level * 1000),
  diamonds(level % 5 ? 20 : 100),
  ...(SUPPLIES[level] ?? []),
];

/** The function that a level announces, if any. */
function news(level: number): Seed<'RewalevelCfg'> {
  const opened = functions.FunctionOpenCfg!.find(({ showHerald, con }) => showHerald && con?.[0]?.lv === level);
  if (!opened) return {};
  return { epg: 1, epgId: opened.functionId, logoId: opened.funIcon, langId: opened.funDes };
}

/** Whole names, then the parts that others are made of: together six letters at most. */
const NAMES = [
  ['夜读人', '小鹿信使', '墨水收藏家', '沼地旅人', '灯下猫', '折页诗人'],
  ['沉默的', '爱笑的', '迷路的', '发光的', '早起的', '远方的'],
  ['羽毛', '灯笼', '石楠', '狐狸', '刺猬', '书页'],
  ['侠', '客', '王', '仙', '翁', '君'],
];

const player: Seeds = {
  RoleUpCfg: levels.map(level => ({ level, exp: expAt(level) })),
  RewalevelCfg: levels.slice(1).map(level => ({ level, reWard: prizes(level), ...news(level) })),
  PlayerNameCfg: NAMES.flatMap((names, type) => names.map((con, i) => ({ id: type * 100 + i + 1, type, con }))),
};

export default player;
