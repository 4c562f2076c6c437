import { EEvent } from '#enums/event/EEvent';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { give, gold } from './give';
import { Item } from './items';
import type { Seed, Seeds } from './seeds';

const QUALITIES = ['朴素', '坚实', '秘银', '幽紫', '烈金', '赤焰', '星辉'];

/** What each part of gear strengthens, and by how much at the first quality. */
const PARTS: [name: string, attr: number, num: number][] = [
  ['之刃', 106, 40],
  ['战甲', 101, 300],
  ['长靴', 105, 12],
  ['挂坠', 107, 25],
];

/** Every pair of a list and the first numbers. */
const each = <T, R>(list: readonly T[], count: number, make: (item: T, i: number, n: number) => R): R[] =>
  list.flatMap((item, i) => Array.from({ length: count }, (_, n) => make(item, i, n + 1)));

const ways = (...screens: EEvent[]): string => screens.join(';');

/** From here on the pieces of one quality belong together. */
const SUITED = 3;
/** Four pieces of a suit add three times, each time more. */
const suits = QUALITIES.slice(SUITED - 1).map(
  (suitName, i): Seed<'EquipSuitCfg'> => ({
    suitId: SUITED + i,
    suitName: `${suitName}套装`,
    suitType: PARTS.length,
    suitAttr: [101, 107, 106].map(attr => ({ type: 2, attr, num: 100 * (i + 2) })),
  }),
);

const equipment = each(
  PARTS,
  QUALITIES.length,
  ([part, attr, num], i, quality): Seed<'EquipCfg'> => ({
    equipId: 1000 * (i + 1) + 10 * quality,
    equipName: QUALITIES[quality - 1] + part,
    icon: `equip_${i + 1}_${quality}.png`,
    quality,
    starLevel: Math.min(quality, 5),
    equipPart: i + 1,
    equipAttr: [{ type: 1, attr, num: num * quality * quality }],
    sale: [gold(100 * quality * quality)],
    score: 10 * quality * quality,
    // The finest serve one job best.
    specialType: quality > 5 ? i + 1 : 0,
    specialAttr: quality > 5 ? [{ type: 2, attr, num: 100 * quality }] : [],
    suitId: quality < SUITED ? 0 : quality,
    getPath: ways(EEvent.Equip_ComposeMain, EEvent.HangUpView),
  }),
);

const ARTIFACTS =
  '潮汐之杖 誓约金杯 荆棘之冠 龙息宝珠 黄昏竖琴 飞翼之盾 月轨仪 角兽之颅 羽饰项链 星芒权杖 旅人宝箱 涡流之星';
const artifacts = ARTIFACTS.split(' ').map(
  (churName, i): Seed<'ChuringaCfg'> => ({
    churId: i + 1,
    churName,
    icon: `shenqi_${i + 1}.png`,
    quality: 3 + (i % 5),
    starLv: 1 + (i % 5),
    churAttr: [{ type: 1, attr: 106, num: 50 * (i + 1) }],
    spechurType: i % 2 ? 1 + (i % 6) : 0,
    spechurAttr: i % 2 ? [{ type: 2, attr: 101, num: 100 * (i + 1) }] : [],
    getPath: ways(EEvent.TowerMain, EEvent.HangUpView),
    point: 10 * (i + 1),
    score: 50 * (i + 1),
    isShow: 1,
  }),
);

const crystals = QUALITIES.map(
  (name, i): Seed<'CrisCfg'> => ({
    crisId: i + 1,
    crisName: `${name}水晶`,
    icon: `crystal_${i + 1}.png`,
    lv: i + 1,
    quality: i + 1,
    starLv: Math.min(i + 1, 5),
    cost: [give(RoleAttrEnum.Prop, 100 * (i + 1), Item.CrystalPowder)],
  }),
);

const SIGNS = ['攻击', '生命', '防御', '速度', '技能'];
const inscriptions = each(
  SIGNS,
  QUALITIES.length,
  (sign, i, quality): Seed<'MingCfg'> => ({
    mingId: 100 * (i + 1) + quality,
    mingName: `${sign}铭文`,
    icon: `icon_ming_${i + 1}_${1 + ((quality - 1) % 5)}.png`,
    lv: quality,
    quality,
    type: i + 1,
    mingAttr: [{ type: 1, attr: [106, 101, 107, 105, 117][i], num: 20 * quality }],
    isShow: 1,
  }),
);

const SPIRITS = ['羽枪', '翼徽', '风矢', '灵羽'];
const SUITS = ['逐风', '守夜'];
const spirits = each(
  SPIRITS,
  QUALITIES.length,
  (part, i, quality): Seed<'WarSpiritEquipCfg'> => ({
    equipId: 100 * (i + 1) + quality,
    equipName: QUALITIES[quality - 1] + part,
    icon: `warSpirit_${i + 1}_${quality}.png`,
    quality,
    starLevel: Math.min(quality, 5),
    equipPart: i + 1,
    equipAttr: { type: 1, attr: PARTS[i][1], num: PARTS[i][2] * quality },
    suitId: 1 + (quality % SUITS.length),
    score: 20 * quality,
  }),
);
const spiritSuits = each(
  SUITS,
  5,
  (suitName, i, star): Seed<'WarSpiritSuitCfg'> => ({
    id: 10 * (i + 1) + star,
    suitId: i + 1,
    star,
    suitName,
    suitPicture1: `icon_warSpirit_default_${i + 1}`,
  }),
);

export const gear: Seeds = {
  EquipCfg: equipment,
  EquipSuitCfg: suits,
  ChuringaCfg: artifacts,
  CrisCfg: crystals,
  MingCfg: inscriptions,
  WarSpiritEquipCfg: spirits,
  WarSpiritSuitCfg: spiritSuits,
};

export default gear;
