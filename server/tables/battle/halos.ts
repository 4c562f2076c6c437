import { BattleAttrType as Key } from '#enums/battle';
import { HaloKind } from '#enums/formation';
import { rate } from '../attributes';
import type { Seed, Seeds } from '../seeds';

/**
 * What 2 to 6 heroes of one camp add, in ten-thousandths. Every camp of a formation adds its own, and yet the formation
 * with the largest group must be the strongest: 4 and 1 and 1 beat 3 and 3.
 */
const RATES = [100, 400, 900, 1100, 1400];
const CAMPS = [Key.ATTACK, Key.MaxHp, Key.SPEED, Key.ARMOR, Key.ATTACK, Key.SPEED];

const halos: Seeds = {
  HeroHalosCfg: [
    ...RATES.map(
      (num, i): Seed<'HeroHalosCfg'> => ({
        id: i + 1,
        type: HaloKind.Number,
        con: i + 2,
        name: '%s名同阵营英雄：%s',
        attr: [Key.MaxHp, Key.ATTACK].map(attr => rate(attr, num)),
      }),
    ),
    ...CAMPS.map(
      (attr, i): Seed<'HeroHalosCfg'> => ({
        id: 101 + i,
        type: HaloKind.Camp,
        camp: i + 1,
        attr: [rate(attr, 150)],
      }),
    ),
  ],
};

export default halos;
