import { CAMPS } from '#enums/camps';
import type { Seeds } from './seeds';

// Material-only cards: an apprentice of each camp. They have no job and no skills, and never grow.

const NAMES = ['炽焰学徒', '潮汐学徒', '林野学徒', '晨曦学徒', '暮影学徒', '羽笔学徒'];
const STARS = [5, 6];
/** The first figure, less one. */
const FIGURES = 700;
/** They borrow the plain attack of a hooded hero. */
const PLAIN_ATTACK = 546_020;

const heroId = (camp: number): number => camp * 10_000 + 601;
export const materialCardId = (camp: number, star: number): number => heroId(camp) * 100 + star;

export default {
  HeroBaseCfg: CAMPS.map(camp => ({ heroId: heroId(camp), name: NAMES[camp - 1], team: camp, job: 0 })),
  HeroCfg: CAMPS.flatMap(camp =>
    STARS.map(star => ({
      cardId: materialCardId(camp, star),
      heroId: heroId(camp),
      star,
      icon: `hero_apprentice${camp}.png`,
      trialIcon: `hero_apprentice${camp}.png`,
      model: FIGURES + camp,
      hp: 300,
      atk: 30,
      def: 20,
      sd: 50,
      norSkill: PLAIN_ATTACK,
      isPup: 1,
    })),
  ),
  ModeCfg: CAMPS.map(camp => ({
    id: FIGURES + camp,
    res: `apprentice${camp}`,
    trialRes: `apprentice${camp}`,
    zoom: 10_000,
    wide: 1000,
    waist: 6000,
  })),
} satisfies Seeds;
