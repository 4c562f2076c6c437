import { EFuncType } from '#enums/EFuncType';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { Setting } from '#enums/settings';
import type { Hero } from '#formats/messages/heroes';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { AUTO_RESOLVE_STAR } from '../../tables/rules';
import type { Feature } from '../feature';
import { checkOpen } from '../functions';
import { reward } from '../goods';
import { checkSpendable } from '../heroMaterials';
import { materialRefund } from '../heroRefunds';
import { keep, type Player } from '../Player';
import { PlayerAction, recordAction } from '../playerActions';
import { refuse } from '../refuse';
import { setting } from '../setting';
import { starOf } from '../startingHeroes';
import { heroesOf, removeHeroes } from './heroes';

const switchOf = keep('autoResolve', () => ({ auto: 0 }));

const canResolve = ({ cardId }: Hero): boolean =>
  !tables.HeroCfg.get(cardId)?.isPup && tables.HeroDescCfg.has(starOf(cardId));

function resolve(player: Player, heroes: readonly Hero[], type: RewardType): void {
  const goods = heroes.flatMap(hero => {
    const { rewards, rew1 } = tables.HeroDescCfg.get(starOf(hero.cardId))!;
    return [...rewards, ...(rew1.attr && rew1.num ? [rew1] : []), ...materialRefund(hero)];
  });
  removeHeroes(player, heroes);
  reward(player, type, goods);
  recordAction(player, PlayerAction.HeroResolve, { amount: heroes.length });
}

/** Runs a summon. While the player's switch is on, the weak heroes that it brought are resolved afterwards. */
export function withAutoResolve(player: Player, summon: () => void): void {
  const before = new Set(heroesOf(player));
  summon();
  if (!switchOf(player).auto) return;
  const weak = heroesOf(player).filter(
    hero => !before.has(hero) && starOf(hero.cardId) <= AUTO_RESOLVE_STAR && canResolve(hero),
  );
  if (weak.length) resolve(player, weak, RewardType.AutoDecmpose);
}

export default {
  answers: {
    [ProtoDef.onHeroDecompose]: (player, { heroIds = [] }) => {
      checkOpen(player, EFuncType.FZ_FenJie);
      if (!heroIds.length || heroIds.length > setting(Setting.ResolvedAtOnce)) refuse(Refusal.BadRequest);
      const heroes = checkSpendable(player, heroIds);
      if (!heroes.every(canResolve)) refuse(Refusal.BadRequest);
      resolve(player, heroes, RewardType.DECOMPOSE_HERO);
      return { result: true };
    },
    [ProtoDef.onHeroAutoResolve]: (player, { auto }) => {
      if (auto) checkOpen(player, EFuncType.AutoResolve);
      if (auto !== 0 && auto !== 1) refuse(Refusal.BadRequest);
      switchOf(player).auto = auto;
      return { auto };
    },
  },
  enter: player => player.push(ProtoDef.onHeroAutoResolve, switchOf(player)),
} satisfies Feature;
