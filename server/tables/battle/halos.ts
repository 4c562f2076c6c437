import { BattleAttrType as Key } from '#enums/battle';
import { HaloKind } from '#enums/formation';
import { rate } from '../attributes';
import type { Seed, Seeds } from '../seeds';

const NUMBERS = [2, 3, 4, 5, 6];
const CAMPS = [Key.ATTACK, Key.MaxHp, Key.SPEED, Key.ARMOR, Key.ATTACK, Key.SPEED];

const halos: Seeds = {
  HeroHalosCfg: [
    ...NUMBERS.map(
      (con, i): Seed<'HeroHalosCfg'> => ({
        id: i + 1,
        type: HaloKind.Number,
        con,
        name: '%s名同阵营英雄：%s',
        attr: [Key.MaxHp, Key.ATTACK].map(attr => rate(attr, 200 * con)),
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
