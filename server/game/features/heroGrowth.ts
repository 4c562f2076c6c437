import { ProtoDef } from '#enums/ProtoDef';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import type { Feature } from '../feature';
import { pay } from '../goods';
import { PlayerAction, recordAction } from '../playerActions';
import { refuse } from '../refuse';
import { topLevel } from '../startingHeroes';
import { findHero, pushHeroes } from './heroes';

const heroGrowth: Feature = {
  answers: {
    [ProtoDef.onHeroUpgrade]: (player, { heroCode }) => {
      const hero = findHero(player, heroCode);
      const next = tables.HeroUpCfg.get(hero.level + 1);
      if (!next || hero.level >= topLevel(hero.cardId)) refuse(Refusal.MaxLevel);
      pay(player, next.cost);
      hero.level++;
      pushHeroes(player, [hero]);
      recordAction(player, PlayerAction.HeroLevelUp);
      return { heroCode, heroLv: hero.level };
    },
    [ProtoDef.HeroToggleLockReq]: (player, { heroId }) => {
      const hero = findHero(player, heroId);
      hero.lock = !hero.lock;
      pushHeroes(player, [hero]);
    },
  },
};

export default heroGrowth;
