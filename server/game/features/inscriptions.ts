import { EFuncType } from '#enums/EFuncType';
import { ALL_SLOTS, MING_TYPES } from '#enums/gear';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { Setting } from '#enums/settings';
import type { ResolveData } from '#formats/messages/gear';
import type { Hero } from '#formats/messages/heroes';
import type { Cfg, GItem } from '#formats/records';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { inscriptionId } from '../../tables/gearIds';
import { give } from '../../tables/give';
import { MAX_COMPOSED } from '../../tables/inscriptions';
import type { Feature } from '../feature';
import { checkOpen } from '../functions';
import { canPay, multiply, oneByOne, pay, receive, reward } from '../goods';
import type { Player } from '../Player';
import { refuse } from '../refuse';
import { setting } from '../setting';
import { starOf } from '../startingHeroes';
import { anyOf } from '../summonDraws';
import { findHero, pushHeroes } from './heroes';
import { takeOff, wear, wearBest } from './wearing';

const rowOf = (id: number): Cfg<'MingCfg'> => tables.MingCfg.get(id) ?? refuse(Refusal.BadRequest);
const inscriptions = (id: number, num = 1): GItem => give(RoleAttrEnum.Ming, num, id);

function checkWearer(player: Player, hero: Hero): void {
  checkOpen(player, EFuncType.HeroMing);
  const level = tables.FunctionOpenCfg.get(EFuncType.HeroMing)?.con.find(({ cardLv }) => cardLv)?.cardLv ?? 0;
  if (hero.level < level || starOf(hero.cardId) < setting(Setting.InscriptionStar)) refuse(Refusal.NotReached);
}

/** The inscriptions that a request gives up, after checking that the bag holds them. */
function offered(player: Player, entries: readonly ResolveData[]): GItem[] {
  if (!entries.length || entries.some(({ num }) => num < 1)) refuse(Refusal.BadRequest);
  const goods = entries.map(({ temId, num }) => inscriptions(rowOf(temId).mingId, num));
  return canPay(player, goods) ? goods : refuse(Refusal.NoItem);
}

const dustOf = (goods: readonly GItem[]): GItem[] => goods.flatMap(({ id, num }) => multiply(rowOf(id).resolve, num));

/** The slot type that five inscriptions share, else 0. */
function sharedType(rows: readonly Cfg<'MingCfg'>[]): number {
  const [{ type }] = rows;
  return rows.length === MAX_COMPOSED && rows.every(row => row.type === type) ? type : 0;
}

export default {
  answers: {
    [ProtoDef.onEpigraphWearReq_1320001]: (player, { heroId, temId }) => {
      const hero = findHero(player, heroId);
      checkWearer(player, hero);
      if (temId === ALL_SLOTS) wearBest(player, hero, RoleAttrEnum.Ming);
      else wear(player, hero, RoleAttrEnum.Ming, temId);
      pushHeroes(player, [hero]);
      return { heroId, temId };
    },
    [ProtoDef.onEpigraphOffReq_1320002]: (player, { heroId, temId }) => {
      const hero = findHero(player, heroId);
      takeOff(player, hero, RoleAttrEnum.Ming, temId === ALL_SLOTS ? undefined : [temId]);
      pushHeroes(player, [hero]);
      return { heroId, temId };
    },
    [ProtoDef.onAllEpigraphOffReq_1320005]: (player, { heroId }) => {
      const heroes = heroId.map(id => findHero(player, id));
      for (const hero of heroes) takeOff(player, hero, RoleAttrEnum.Ming);
      pushHeroes(player, heroes);
      return {};
    },
    /** The upgrade: of a worn inscription, or with hero id 0 of one in the bag. */
    [ProtoDef.onEpigraphSellReq_1320003]: (player, { heroId, temId }) => {
      const row = rowOf(temId);
      const next = tables.MingCfg.get(temId + 1);
      if (next?.type !== row.type || next.quality !== row.quality) refuse(Refusal.MaxLevel);
      if (heroId) {
        const hero = findHero(player, heroId);
        if (!hero.epigraphId.includes(temId)) refuse(Refusal.BadRequest);
        if (starOf(hero.cardId) < next.heroLv) refuse(Refusal.NotReached);
        pay(player, row.cost);
        hero.epigraphId = hero.epigraphId.map(id => (id === temId ? next.mingId : id));
        pushHeroes(player, [hero]);
      } else {
        pay(player, [...row.cost, inscriptions(temId)]);
        receive(player, [inscriptions(next.mingId)]);
      }
      return { heroId, temId: next.mingId };
    },
    [ProtoDef.onEpigraphResolveReq_1320004]: (player, { resolveData }) => {
      const goods = offered(player, resolveData);
      pay(player, goods);
      reward(player, RewardType.DEFAULT, dustOf(goods));
      return { resolveData };
    },
    [ProtoDef.MingCompose]: (player, { temId, resolveData }) => {
      checkOpen(player, EFuncType.MingCompose);
      const recipe = tables.MingComCfg.get(temId) ?? refuse(Refusal.BadRequest);
      const goods = offered(player, resolveData);
      const rows = oneByOne(goods).map(rowOf);
      const fits = rows.length === recipe.num && rows.every(({ quality }) => quality === recipe.quality);
      if (!fits || sharedType(rows) !== recipe.type) refuse(Refusal.BadRequest);
      pay(player, [...recipe.cost, ...goods]);
      const type = recipe.type || anyOf(MING_TYPES);
      const isSuccess = Math.random() * 100 < recipe.heroLv;
      // A failure resolves the materials.
      const outcome = isSuccess ? [inscriptions(inscriptionId(type, recipe.quality + 1))] : dustOf(goods);
      reward(player, RewardType.MingCompose, outcome);
      return {};
    },
  },
} satisfies Feature;
