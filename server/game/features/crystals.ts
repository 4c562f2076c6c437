import { CRYSTAL_LEVEL } from '#enums/gear';
import { ProtoDef } from '#enums/ProtoDef';
import type { Hero } from '#formats/messages/heroes';
import type { Cfg } from '#formats/records';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import type { Feature } from '../feature';
import { drawOther } from '../gifts';
import { pay } from '../goods';
import { keep, type Player } from '../Player';
import { refuse } from '../refuse';
import { anyOf } from '../summonDraws';
import { findHero, pushHeroes } from './heroes';

/** The re-rolled attribute row that each hero has not kept or dropped yet, by hero id. */
const pendingOf = keep('crystalRolls', (): Record<number, number> => ({}));

const rollsOf = (crisId: number): Cfg<'AttrCrisCfg'>[] =>
  [...tables.AttrCrisCfg.values()].filter(row => row.crisId === crisId);

export default {
  answers: {
    /** Opens the crystal, which is free, or raises it. */
    [ProtoDef.onHeroCristaUp]: (player, { heroCode, isLock }) => {
      const hero = findHero(player, heroCode);
      const crystal = tables.CrisCfg.get(hero.crisId);
      if (!crystal && hero.level < CRYSTAL_LEVEL) refuse(Refusal.Level);
      const rolls = rollsOf(hero.crisId + 1);
      if (!rolls.length) refuse(Refusal.MaxLevel);
      if (crystal) pay(player, [...crystal.cost, ...(isLock ? crystal.lockCost.slice(0, 1) : [])]);
      const keptKind = isLock ? tables.AttrCrisCfg.get(hero.crisAttrId)?.crisType : undefined;
      hero.crisId++;
      hero.crisAttrId = (rolls.find(({ crisType }) => crisType === keptKind) ?? anyOf(rolls)).attrId;
      delete pendingOf(player)[heroCode];
      pushHeroes(player, [hero]);
      return { heroCode };
    },
    [ProtoDef.onHeroCristaTrans]: (player, { heroCode }) => {
      const { crisId, crisAttrId: current } = findHero(player, heroCode);
      pay(player, (tables.CrisCfg.get(crisId) ?? refuse(Refusal.BadRequest)).changeCost);
      const shown = [current, pendingOf(player)[heroCode]];
      const crisAttrId = drawOther(
        () => anyOf(rollsOf(crisId)).attrId,
        attrId => shown.includes(attrId),
      );
      pendingOf(player)[heroCode] = crisAttrId;
      return { heroCode, crisId, crisAttrId };
    },
    [ProtoDef.onHeroCristaTransUpload]: (player, { heroCode, isChange }) => {
      const hero = findHero(player, heroCode);
      if (isChange) hero.crisAttrId = pendingRoll(player, hero) || refuse(Refusal.BadRequest);
      delete pendingOf(player)[heroCode];
      pushHeroes(player, [hero]);
      return { heroCode };
    },
    [ProtoDef.onHeroCristaCacheReq_1241029]: (player, { heroCode }) => {
      const hero = findHero(player, heroCode);
      return { heroCode, crisId: hero.crisId, crisAttrId: pendingRoll(player, hero) };
    },
  },
} satisfies Feature;

/** 0 when there is none. A roll is void once its crystal is gone, as after a rollback. */
function pendingRoll(player: Player, hero: Hero): number {
  const roll = tables.AttrCrisCfg.get(pendingOf(player)[hero.id]);
  return roll?.crisId === hero.crisId ? roll.attrId : 0;
}
