import { BattleAttrType as Key } from '#enums/battle';
import type { Gain } from '#formats/records';
import { flat, rate } from './attributes';
import { diamonds, gold, prop } from './give';
import { Item } from './items';
import type { Seed, Seeds } from './seeds';

const NAMES = ['朴素', '坚实', '秘银', '幽紫', '烈金', '赤焰', '星辉'];

/** The attributes of each kind, at level 1. */
const KINDS: Gain[][] = [
  [flat(Key.ATTACK, 120), rate(Key.ATTACK, 200)],
  [flat(Key.MaxHp, 900), rate(Key.MaxHp, 250)],
  [flat(Key.SPEED, 15), rate(Key.MaxHp, 150)],
  [rate(Key.CRIT_CHANCE, 200), rate(Key.ATTACK, 150)],
  [rate(Key.BLOCK, 250), rate(Key.MaxHp, 150)],
];

const levels = NAMES.map((name, i): Seed<'CrisCfg'> => {
  const lv = i + 1;
  const isTop = lv === NAMES.length;
  return {
    crisId: lv,
    crisName: `${name}水晶`,
    icon: `crystal_${lv}.png`,
    lv,
    quality: lv,
    // A rollback returns the cost of the levels with fewer stars, so each level has its own number. Six fit on the icon.
    starLv: i,
    cost: isTop ? [] : [prop(Item.CrystalPowder, 50 * lv * lv), gold(20_000 * lv * lv)],
    lockCost: isTop ? [] : [diamonds(50 * lv)],
    changeCost: [prop(Item.CrystalPowder, 20 * lv), gold(10_000 * lv)],
  };
});

const rolls = levels.flatMap((_, i) =>
  KINDS.map(
    (gains, kind): Seed<'AttrCrisCfg'> => ({
      attrId: 10 * (i + 1) + kind + 1,
      crisId: i + 1,
      crisType: kind + 1,
      crisAttr: gains.map(gain => ({ ...gain, num: gain.num * (i + 1) })),
      score: 100 * (i + 1),
    }),
  ),
);

export default { CrisCfg: levels, AttrCrisCfg: rolls } satisfies Seeds;
