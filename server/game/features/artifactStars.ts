import { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { artifactId } from '../../tables/gearIds';
import { give } from '../../tables/give';
import type { Feature } from '../feature';
import { canPay, pay, receive } from '../goods';
import { refuse } from '../refuse';
import { findHero, pushHeroes } from './heroes';

/** Surplus points come back as copies of the weakest artifact. */
const CHANGE_ARTIFACT = artifactId(1);

export default {
  answers: {
    [ProtoDef.onHeroShenqiStarUp]: (player, { heroCode, cost }) => {
      const hero = findHero(player, heroCode);
      const { upPoint } = tables.ChuringaCfg.get(hero.churingaId) ?? refuse(Refusal.BadRequest);
      if (!upPoint) refuse(Refusal.MaxLevel);
      let points = 0;
      for (const { attr, id, num } of cost) {
        const material = tables.ChuringaCfg.get(id);
        if (attr !== RoleAttrEnum.Shenqi || !material || num < 1) refuse(Refusal.BadRequest);
        points += material.point * num;
      }
      if (points < upPoint || !canPay(player, cost)) refuse(Refusal.NoItem);
      pay(player, cost);
      const change = Math.floor((points - upPoint) / tables.ChuringaCfg.get(CHANGE_ARTIFACT)!.point);
      receive(player, [give(RoleAttrEnum.Shenqi, change, CHANGE_ARTIFACT)]);
      hero.churingaId++;
      pushHeroes(player, [hero]);
      return { heroCode };
    },
  },
} satisfies Feature;
