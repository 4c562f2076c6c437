import type { Seed, Seeds } from '../seeds';

const HP = 101;
const SPEED = 105;
const ATTACK = 106;
const DEFENCE = 107;
const RATE = 2;

/** Halo types: by the number of heroes of one camp, and by the camp itself. */
const BY_NUMBER = 1;
const BY_CAMP = 2;
const NUMBERS = [2, 3, 4, 5, 6];
const CAMPS = [ATTACK, HP, SPEED, DEFENCE, ATTACK, SPEED];

const halos: Seeds = {
  HeroHalosCfg: [
    ...NUMBERS.map(
      (con, i): Seed<'HeroHalosCfg'> => ({
        id: i + 1,
        type: BY_NUMBER,
        con,
        name: '%s名同阵营英雄：%s',
        attr: [HP, ATTACK].map(attr => ({ type: RATE, attr, num: 200 * con })),
      }),
    ),
    ...CAMPS.map(
      (attr, i): Seed<'HeroHalosCfg'> => ({
        id: 101 + i,
        type: BY_CAMP,
        camp: i + 1,
        attr: [{ type: RATE, attr, num: 150 }],
      }),
    ),
  ],
};

export default halos;
