import { ProtoDef } from '#enums/ProtoDef';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { asks, type Feature } from '../feature';
import { pay } from '../goods';
import { refuse } from '../refuse';
import { findHero, pushHeroes, topLevel } from './heroes';

export const heroGrowth: Feature = {
  answers: {
    [ProtoDef.onHeroUpgrade]: asks({ heroCode: 0 }, (player, { heroCode }) => {
      const hero = findHero(player, heroCode);
      const next = tables.HeroUpCfg.get(hero.level + 1);
      if (!next || hero.level >= topLevel(hero.cardId)) refuse(Refusal.MaxLevel);
      pay(player, next.cost);
      hero.level++;
      pushHeroes(player, [hero]);
      return { heroCode, heroLv: hero.level };
    }),
    [ProtoDef.HeroToggleLockReq]: asks({ heroId: 0 }, (player, { heroId }) => {
      const hero = findHero(player, heroId);
      hero.lock = !hero.lock;
      pushHeroes(player, [hero]);
    }),
  },
};

export default heroGrowth;
