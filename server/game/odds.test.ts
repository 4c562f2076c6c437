import { readFileSync } from 'node:fs';
import { describe, expect, test } from 'vitest';
import { BountyUseType } from '#enums/bounty';
import { EFuncType } from '#enums/EFuncType';
import { PropType } from '#enums/ItemEnums';
import { RoleAttrEnum as Kind } from '#enums/RoleAttrEnum';
import { SummonPool } from '#enums/summon';
import type { GItem } from '#formats/records';
import { pathsBelow } from '../../build/output';
import { tables, texts } from '../tables';
import { STAR_WEIGHTS } from '../tables/bounty';
import { RISK_BOXES } from '../tables/guildBosses';
import { Item } from '../tables/items';
import { DIRECTED_POOLS, type PoolHero, SUMMON_POOLS } from '../tables/summon';
import { restock } from './shopShelves';

const text = (id: number): string => texts.get(id)!;
const help = (func: EFuncType): string => text(tables.FunctionOpenCfg.get(func)!.desCon);
const about = (propId: number): string => text(tables.PropCfg.get(propId)!.des);

const chests = [...tables.PropCfg.values()].filter(({ type }) =>
  [PropType.CommonGift, PropType.AutoOpenGift, PropType.HeroPieceGift].includes(type),
);
const poolOf = ({ value }: (typeof chests)[number]) => tables.GiftCfg.get(value[0].giftId)!.item;
const randomChests = chests.filter(chest => poolOf(chest).length > 1);
const chestOdds = randomChests.map(({ id }) => about(id));

const EQUAL = '机会均等';

/**
 * Every file of the game that leaves something to chance. For what players can pay for, with money, diamonds or goods
 * that these buy: the texts that publish the odds. For the rest: why it needs none.
 */
const CHANCES: Record<string, string | readonly string[]> = {
  'features/activityCards.ts': [help(EFuncType.Act6223)],
  'features/activityDice.ts': [help(EFuncType.Act6222)],
  'features/activityLottery.ts': [...tables.BusActDrawCfg.values()].map(({ showWt }) => showWt),
  'features/activitySummons.ts': [text(1020012)],
  'features/bounty.ts': [text(1050002)],
  'features/crystals.ts': [about(Item.CrystalPowder)],
  'features/fountain.ts': [text(1130024), text(1130026)],
  'features/guildWar.ts': [text(5000303)],
  'features/inscriptions.ts': [text(90142027)],
  'features/summon.ts': [text(1020012)],
  'features/trade.ts': chestOdds,
  'features/voidArray.ts': [text(1030013), text(1030015)],
  'features/warSpiritPrayer.ts': [text(90142504)],
  'guild/adventure.ts': [text(5000175)],
  'pieces.ts': chestOdds,
  'shopShelves.ts': [help(EFuncType.SuperShop), help(EFuncType.ResolveShop)],
  'temple/run.ts': [text(1170002)],
  'warSpirits/pieces.ts': [help(EFuncType.WarSpirit)],

  'arena/points.ts': 'opponents',
  'features/badLuck.ts': 'computer players',
  'features/campaign.ts': 'finds beside the fixed earnings that a quick exploration sells',
  'features/comments.ts': 'samples',
  'features/friends.ts': 'recommended friends',
  'features/goodNews.ts': 'a present',
  'features/guildHunt.ts': 'a free search',
  'features/luckyQuiz.ts': 'a free quiz',
  'features/replays.ts': 'samples',
  'features/worldBoss.ts': 'computer players',
  'fight/chance.ts': 'fights',
  'fight/damage.ts': 'fights',
  'fight/Fight.ts': 'fights',
  'fight/targets.ts': 'fights',
  'gifts.ts': 'helpers',
  'guild/bosses.ts': 'computer players',
  'guild/warRound.ts': 'computer players',
  'mines/computers.ts': 'computer players',
  'startingHeroes.ts': 'samples',
  'summonDraws.ts': 'helpers',
  'teamArena/computers.ts': 'computer players',
};

const DRAWS = /\bMath\.random\b|\b(?:anyOf|drawByWeight|drawWeighted|drawFrom|openGift|chance)\(/;

test('every random purchase publishes its odds', async () => {
  const folder = 'server/game';
  const random = (await pathsBelow(folder))
    .filter(file => file.endsWith('.ts') && !file.endsWith('.test.ts'))
    .filter(file => DRAWS.test(readFileSync(`${folder}/${file}`, 'utf8')));
  const hint = 'say in CHANCES where its odds stand, or why it needs none';
  expect(random.sort(), hint).toEqual(Object.keys(CHANCES).sort());
  for (const [file, shown] of Object.entries(CHANCES))
    if (typeof shown !== 'string')
      for (const odds of shown) expect({ file, odds }).toEqual({ file, odds: expect.stringMatching(/\d%|机会均等/) });
});

// --- The published odds are those of the server's weights ----------------------------------------

type Outcomes = readonly (readonly [name: string, weight: number])[];

function expectOdds(shown: string, outcomes: Outcomes, between = '：'): void {
  const total = outcomes.reduce((sum, [, weight]) => sum + weight, 0);
  for (const name of new Set(outcomes.map(([each]) => each))) {
    const weight = outcomes.reduce((sum, [each, more]) => sum + (each === name ? more : 0), 0);
    if (weight) expect(shown).toContain(`${name}${between}${Number(((100 * weight) / total).toFixed(2))}%`);
  }
}

const CURRENCIES: Partial<Record<number, string>> = { [Kind.Gold]: '金币', [Kind.Diamond]: '钻石' };
function nameOf({ attr, id, num }: GItem): string {
  if (attr === Kind.WarSpirit) return `战灵（${text(tables.WarSpiritEquipCfg.get(id)!.equipName).at(-2)}）`;
  const prop = tables.PropCfg.get(id);
  const name = prop?.type === PropType.HeroPiece ? '五星英雄碎片' : (CURRENCIES[attr] ?? text(prop!.name));
  return `${name}×${num}`;
}

const STARS = '零一二三四五六七';
const byStar = (pool: readonly PoolHero[]): Outcomes =>
  pool.map(({ cardId, weight }) => [`${STARS[tables.HeroCfg.get(cardId)!.star]}星英雄`, weight]);
const ofBounties = (type: number): Outcomes => STAR_WEIGHTS[type].map((weight, i) => [`${STARS[i + 1]}星`, weight]);
const summonOdds = (title: string): string => text(1020012).split(title)[1].split('<color')[0];

test.each<[string, string, Outcomes, between?: string]>([
  ['the high summon', summonOdds('高级召唤</color>'), byStar(SUMMON_POOLS[SummonPool.High]), ' '],
  ['the common summon', summonOdds('普通召唤</color>'), byStar(SUMMON_POOLS[SummonPool.Normal]), ' '],
  ['the summon for hearts', summonOdds('友情召唤</color>'), byStar(SUMMON_POOLS[SummonPool.Love]), ' '],
  ...DIRECTED_POOLS.map(
    (pool, i) => [`void crystal ${i + 1}`, text(1030013), byStar(pool), ' '] as [string, string, Outcomes, string],
  ),
  ['prayers', text(90142504), [...tables.WarSpiritBlessCfg.values()].map(({ rew, weight }) => [nameOf(rew), weight])],
  ['refreshed bounties', text(1050002), ofBounties(0), ''],
  ['bounty scrolls', text(1050002), ofBounties(BountyUseType.Normal), ''],
  ['bounty seals', text(1050002), ofBounties(BountyUseType.Advanced), ''],
  ["the guild's chests", text(5000175), RISK_BOXES.map(({ name, weight }) => [name, weight]), ''],
])('%s', (_, shown, outcomes, between) => expectOdds(shown, outcomes, between));

test.each(randomChests.map(chest => [text(chest.name), chest] as const))('the chest %s', (_, chest) => {
  const pool = poolOf(chest);
  const isEven = pool.every(({ weight }) => weight === pool[0].weight);
  if (isEven && about(chest.id).includes(EQUAL)) return;
  expectOdds(
    about(chest.id),
    pool.map(item => [nameOf(item), item.weight]),
  );
});

test('inscriptions', () => {
  for (const { num, heroLv } of tables.MingComCfg.values()) expect(text(90142027)).toContain(`${num}枚：${heroLv}%`);
});

test('what each merchant of the temple brings has equal odds', () => {
  for (const { weight } of tables.TempleShopCfg.values()) expect(weight).toBe(tables.TempleShopCfg.get(1)!.weight);
});

describe('the goods of a refreshed shop', () => {
  const REFRESHES = 4000;
  const isFourStarPiece = ({ id }: GItem) => {
    const prop = tables.PropCfg.get(id);
    return prop?.type === PropType.HeroPiece && prop.quality === 4;
  };
  const refreshed = [...tables.ShopTypeCfg.values()].filter(({ ref }) => ref);
  test.each(refreshed.map(({ typeId, funId }) => [typeId, funId]))('shop %i', (typeId, funId) => {
    const shelf = { goods: [] as number[], round: 0, sysUpTime: 0, freeNum: 0, freeUpTime: 0 };
    const counts = new Map<number, number>();
    for (let i = 0; i < REFRESHES; i++) {
      restock(shelf, typeId);
      for (const id of shelf.goods) counts.set(id, (counts.get(id) ?? 0) + 1);
    }
    const odds = new Map([...help(funId).matchAll(/([^：，]+)每件([\d.]+)%/g)].map(([, name, shown]) => [name, shown]));
    for (const { id, type, weight, content } of tables.ShopGoodsCfg.values()) {
      if (type !== typeId || !weight) continue;
      const percent = (100 * (counts.get(id) ?? 0)) / REFRESHES;
      const shown = (isFourStarPiece(content) && odds.get('四星英雄碎片')) || odds.get('随机商品');
      expect(Math.abs(Number(shown) - percent)).toBeLessThan(4);
    }
  });
});
