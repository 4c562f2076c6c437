import { EFuncType } from '#enums/EFuncType';
import { FormationType } from '#enums/formation';
import { LuckySummon } from '#enums/friends';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { priceSetting, SUMMON_PRICES, SummonHeroType, SummonSetting } from '#enums/summon';
import type { RequestOf } from '#formats/messages';
import type { Hero } from '#formats/messages/heroes';
import type { GItem } from '#formats/records';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { DIRECTED_POOLS, refusals } from '../../tables/summon';
import type { Feature } from '../feature';
import { checkOpen } from '../functions';
import { multiply, pay } from '../goods';
import { keep, type Player } from '../Player';
import { PlayerAction, recordAction } from '../playerActions';
import { refuse } from '../refuse';
import { goodsOf } from '../setting';
import { baseOf, collectedCards } from '../startingHeroes';
import { announceLucky, anyOf, checkHeroDraw, drawByWeight, drawnHero, rewardDraws } from '../summonDraws';
import { keepDaily } from '../time/periodic';
import { collect } from './album';
import { formationOf } from './formation';
import { headsOf, winHeads } from './heads';
import { findHero, heroesOf, pushHeroes } from './heroes';
import { skinsOf } from './ownSkins';

interface Replacement {
  heroId: number;
  oldCardId: number;
  cardId: number;
}

const todayOf = keepDaily('directedSummonsToday', () => ({ dirCount: 0 }));
const ownOf = keep('heroReplacement', (): { waiting?: Replacement } => ({}));

function summon(player: Player, { count, dirType }: RequestOf<ProtoDef.SummonDirHero>): void {
  const pool = DIRECTED_POOLS[dirType - 1] ?? refuse(Refusal.BadRequest);
  checkHeroDraw(player, EFuncType.FZ_XKSummon, todayOf(player).dirCount, count);
  pay(player, goodsOf(priceSetting(SUMMON_PRICES[SummonHeroType.Dir], count)));
  todayOf(player).dirCount += count;
  const drawn = Array.from({ length: count }, () => drawByWeight(pool));
  rewardDraws(
    player,
    RewardType.SUMMON_O_HERO,
    drawn.map(drawnHero),
    multiply(goodsOf(SummonSetting.DirectedBonus), count),
  );
  recordAction(player, PlayerAction.Summon, { amount: count, detail: EFuncType.FZ_XKSummon });
  announceLucky(player, '定向召唤', LuckySummon.Void, drawn);
}

/** A replacement lapses when its hero was used up or gained a star meanwhile. */
function waitingOf(player: Player): Replacement | undefined {
  const { waiting } = ownOf(player);
  const isValid = heroesOf(player).some(({ id, cardId }) => id === waiting?.heroId && cardId === waiting.oldCardId);
  return isValid ? waiting : undefined;
}

const allows = (settingId: SummonSetting, value: number): boolean =>
  tables.GlobalCfg.get(settingId)?.listValue?.includes(value) ?? false;

function replace(player: Player, hero: Hero): Replacement {
  checkOpen(player, EFuncType.FZ_XKChange);
  if (waitingOf(player)) refuse(refusals.codes.ReplacementWaits);
  if (hero.lock || formationOf(player, FormationType.ARENA_DEF).heroIds.includes(hero.id)) refuse(Refusal.Locked);

  const { star, heroId } = tables.HeroCfg.get(hero.cardId)!;
  const { team } = baseOf(hero.cardId)!;
  const prices = tables.GlobalCfg.get(SummonSetting.ReplacePrices)!.jsonValue as { star: number; rewards: GItem[] }[];
  const price = prices.findLast(entry => entry.star === star);
  const others = collectedCards().filter(
    card => card.star === star && card.heroId !== heroId && baseOf(card.cardId)?.team === team,
  );
  const isAllowed = allows(SummonSetting.ReplaceCamps, team) && allows(SummonSetting.ReplaceStars, star);
  if (!isAllowed || !price || !others.length) refuse(refusals.codes.NotReplaceable);

  pay(player, price.rewards);
  const waiting = { heroId: hero.id, oldCardId: hero.cardId, cardId: anyOf(others).cardId };
  ownOf(player).waiting = waiting;
  return waiting;
}

/** The hero keeps its id, level and gear. A skin fits only the former hero. */
function save(player: Player): void {
  const { heroId, cardId } = waitingOf(player) ?? refuse(refusals.codes.NoReplacement);
  const hero = findHero(player, heroId);
  const knownHeads = headsOf(player);
  ownOf(player).waiting = undefined;
  Object.assign(hero, { cardId, guiseId: 0, guiseTemId: 0 });
  for (const skin of skinsOf(player)) {
    if (skin.heroId !== heroId) continue;
    skin.heroId = 0;
    player.push(ProtoDef.onGuiseTakeOffReq_1313003, { guiseData: skin, heroId });
  }
  pushHeroes(player, [hero]);
  collect(player, [cardId]);
  winHeads(player, knownHeads);
}

export default {
  answers: {
    [ProtoDef.SummonXKInfo]: player => ({ ...todayOf(player) }),
    [ProtoDef.SummonDirHero]: (player, request) => {
      summon(player, request);
      return { ...todayOf(player) };
    },
    [ProtoDef.HeroGetReplaceHeroResp]: player => {
      const waiting = waitingOf(player);
      return waiting ? { heroId: waiting.heroId, cardId: waiting.cardId } : {};
    },
    [ProtoDef.SummonHeroReplace]: (player, { oldHeroId }) => ({
      oldHeroId,
      newCardId: replace(player, findHero(player, oldHeroId)).cardId,
    }),
    [ProtoDef.SummonReplaceSave]: player => {
      save(player);
      return {};
    },
    [ProtoDef.HeroCancelReplaceReq]: player => {
      ownOf(player).waiting = undefined;
    },
  },
} satisfies Feature;
