import { BattleAttrType as Key } from '#enums/battle';
import { EEvent } from '#enums/event/EEvent';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { flat, rate } from './attributes';
import { CAMPAIGN_QUALITY, equipId } from './gearIds';
import { give, gold } from './give';
import type { Seed, Seeds } from './seeds';

const QUALITIES = ['朴素', '坚实', '秘银', '幽紫', '烈金', '赤焰', '星辉'];

/** The attribute that each gear slot raises, and the amount at the first quality. */
const PARTS: [name: string, attr: Key, num: number][] = [
  ['之刃', Key.ATTACK, 40],
  ['战甲', Key.MaxHp, 300],
  ['长靴', Key.SPEED, 12],
  ['挂坠', Key.ARMOR, 25],
];

/** Maps every combination of a list item and a number up to `count`. */
const each = <T, R>(list: readonly T[], count: number, make: (item: T, i: number, n: number) => R): R[] =>
  list.flatMap((item, i) => Array.from({ length: count }, (_, n) => make(item, i, n + 1)));

/** From this quality on all pieces belong to one suit, so a finer piece never breaks it. */
const SUITED = 3;
const SUIT = 1;

const equipment = each(
  PARTS,
  QUALITIES.length,
  ([part, attr, num], i, quality): Seed<'EquipCfg'> => ({
    equipId: equipId(i + 1, quality),
    equipName: QUALITIES[quality - 1] + part,
    icon: `equip_${i + 1}_${quality}.png`,
    quality,
    starLevel: Math.min(quality, 5),
    equipPart: i + 1,
    equipAttr: [flat(attr, num * quality * quality)],
    sale: [gold(100 * quality * quality)],
    score: 10 * quality * quality,
    // Only the top quality has a bonus for one job: no piece may be better than one of a higher quality.
    specialType: quality === QUALITIES.length ? i + 1 : 0,
    specialAttr: quality === QUALITIES.length ? [rate(attr, 100 * quality)] : [],
    suitId: quality < SUITED ? 0 : SUIT,
    getPath: [
      ...(quality > 1 ? [EEvent.Equip_ComposeMain] : []),
      ...(quality > CAMPAIGN_QUALITY ? [] : [EEvent.HangUpView]),
    ].join(';'),
  }),
);

/** Three pieces make one of the next quality. The one-key compose leaves the finest to the player. */
const recipes = each(PARTS, QUALITIES.length - 1, ([part], i, from): Seed<'EquipSmeltCfg'> => {
  const quality = from + 1;
  return {
    equipId: equipId(i + 1, quality),
    equipName: QUALITIES[from] + part,
    quality,
    cost: [give(RoleAttrEnum.Equip, 3, equipId(i + 1, from))],
    gold: [gold(500 * 4 ** (from - 1))],
    special: quality === QUALITIES.length ? 1 : 0,
    lv: Math.max(1, 20 * (quality - 4)),
  };
});

export const gear: Seeds = {
  EquipCfg: equipment,
  EquipSuitCfg: [
    {
      suitId: SUIT,
      suitName: '精工套装',
      suitType: PARTS.length,
      suitAttr: [Key.MaxHp, Key.ARMOR, Key.ATTACK].map(attr => rate(attr, 600)),
    },
  ],
  EquipSmeltCfg: recipes,
};

export default gear;
