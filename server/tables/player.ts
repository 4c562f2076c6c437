import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { functions } from './functions';
import { equipId } from './gearIds';
import { diamonds, give, gold } from './give';
import type { Seed, Seeds } from './seeds';

const TOP_LEVEL = 150;
const levels = Array.from({ length: TOP_LEVEL }, (_, i) => i + 1);

/** The level that opens the smithy brings the weapons that its guide composes. */
const SMITHY_LEVEL = 10;

/** Every fifth level brings a little more. */
const prizes = (level: number) => [
  gold(level * 1000),
  diamonds(level % 5 ? 20 : 100),
  ...(level === SMITHY_LEVEL ? [give(RoleAttrEnum.Equip, 3, equipId(1, 1))] : []),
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

export const player: Seeds = {
  RoleUpCfg: levels.map(level => ({ level, exp: level * level * 50 + 100 })),
  RewalevelCfg: levels.slice(1).map(level => ({ level, reWard: prizes(level), ...news(level) })),
  PlayerNameCfg: NAMES.flatMap((names, type) => names.map((con, i) => ({ id: type * 100 + i + 1, type, con }))),
};

export default player;
