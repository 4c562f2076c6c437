import { C } from '#core/config/C';
import type { Openings } from '.';

export default {
  HeroFetterView: () => ({ type: [1, 2], stats: 0 }),
  FetterSelect: () => ({ type: 0, rid: 0 }),
  FetterOtherAid: () => ({ heroId: C.HeroFetterTypeCfg[1]!.fetterHero[0], type: 1 }),
} satisfies Openings;
