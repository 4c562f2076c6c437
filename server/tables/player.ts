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

/**
 * Whole names, then the three parts of the others: six letters at most. There are thousands, since a name can be taken
 * only once on a server.
 */
const NAMES = [
  `夜读人 小鹿信使 墨水收藏家 沼地旅人 灯下猫 折页诗人 雾里看书 云端邮差 半页残稿
   一支秃笔 月光裁缝 纸船船长 树洞听众 枕书而眠 借书不还 第七只乌鸦 蘑菇汤主厨
   风里写信 羽沼守灯人 星夜抄写员`,
  `沉默的 爱笑的 迷路的 发光的 早起的 远方的 贪睡的 勇敢的 害羞的 安静的 好奇的
   流浪的 淋雨的 赶路的 失眠的 唱歌的 打盹的 戴帽的 倔强的 温柔的 健忘的 挑食的
   听雨的 追风的`,
  `羽毛 灯笼 石楠 狐狸 刺猬 书页 松鼠 夜莺 蘑菇 橡果 墨水 风铃 月亮 露珠 萤火
   苔藓 芦苇 麦穗 渡鸦 白鹿 水獭 青蛙 星星 云朵 陶罐 铃兰 薄荷 南瓜 蜂蜜 蝴蝶`,
  `侠 客 王 仙 翁 君 郎 师 匠`,
].map(names => names.split(/\s+/));

const player: Seeds = {
  RoleUpCfg: levels.map(level => ({ level, exp: expAt(level) })),
  RewalevelCfg: levels.slice(1).map(level => ({ level, reWard: prizes(level), ...news(level) })),
  PlayerNameCfg: NAMES.flatMap((names, type) => names.map((con, i) => ({ id: type * 100 + i + 1, type, con }))),
};

export default player;
