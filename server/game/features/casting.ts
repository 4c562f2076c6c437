import { EFuncType } from '#enums/EFuncType';
import { CASTING_QUALITY } from '#enums/gear';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { Setting } from '#enums/settings';
import type { Need } from '#formats/records';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { castingOf, castingStep, wornOn } from '../castSkills';
import type { Feature } from '../feature';
import { checkOpen } from '../functions';
import { pay, receive, reward } from '../goods';
import { checkMaterials } from '../heroMaterials';
import { materialRefund } from '../heroRefunds';
import { refuse } from '../refuse';
import { findHero, pushHeroes, removeHeroes } from './heroes';

export default {
  answers: {
    /** Unlocks a part for heroes, or raises it by one level. */
    [ProtoDef.onEquipSpiritReq_1241031]: (player, { part, heroCode, costs }) => {
      const hero = findHero(player, heroCode);
      checkOpen(player, EFuncType.EquipSpirit);
      const piece = wornOn(hero, part);
      if (!castingOf(hero) || !piece || piece.quality < CASTING_QUALITY) refuse(Refusal.NotReached);
      const cast = hero.equipSpirits.find(({ id }) => id === part);
      const lv = cast ? cast.num + 1 : 0;
      const step = castingStep(part, lv) ?? refuse(Refusal.MaxLevel);
      if (cast) {
        if (costs.length) refuse(Refusal.BadRequest);
        if (piece.starLevel < lv) refuse(Refusal.NotReached);
        pay(player, step.cost);
        cast.num = lv;
      } else {
        const materials = checkMaterials(player, hero, costs, step.cost.slice(0, 1) as unknown as Need[]);
        removeHeroes(player, materials);
        receive(player, materials.flatMap(materialRefund));
        hero.equipSpirits.push({ id: part, num: 0 });
      }
      pushHeroes(player, [hero]);
      return { part, heroCode, lv };
    },
    [ProtoDef.onEquipSpiritResetReq_1241032]: (player, { part, heroCode }) => {
      const hero = findHero(player, heroCode);
      const cast = hero.equipSpirits.find(({ id }) => id === part);
      if (!cast?.num) refuse(Refusal.BadRequest);
      const spent = Array.from({ length: cast.num }, (_, i) => castingStep(part, i + 1)?.cost ?? []).flat();
      const shares: { attr: number; id: number; scale: number }[] =
        tables.GlobalCfg.get(Setting.CastingRefund)?.jsonValue ?? [];
      const refund = spent.map(cost => {
        const scale = shares.find(({ attr, id }) => attr === cost.attr && id === cost.id)?.scale ?? 0;
        return { ...cost, num: Math.floor((cost.num * scale) / 100) };
      });
      cast.num = 0;
      reward(player, RewardType.DEFAULT, refund);
      pushHeroes(player, [hero]);
      return { part, heroCode, lv: 0 };
    },
  },
} satisfies Feature;
