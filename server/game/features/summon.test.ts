import { expect, onTestFinished, test, vi } from 'vitest';
import { FountainSetting, LuckType, PoolType } from '#enums/fountain';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { Server } from '../../Server';
import { tables } from '../../tables';
import { GRAND_POSITION } from '../../tables/fountain';
import { prop } from '../../tables/give';
import { Item } from '../../tables/items';
import { LUCKY_STAR } from '../../tables/summon';
import { command } from '../commands';
import { receive } from '../goods';
import { jobOf } from '../startingHeroes';
import { TestClient } from '../TestClient';
import { heroesOf } from './heroes';

const GUARD = 2;
const HEALER = 5;

/** The cards that every beginner gets as gifts. */
const giftedCards = (): number[] =>
  [...tables.CustomrRewardCfg.values(), ...tables.SevenDaysLoadingCfg.values()]
    .flatMap(({ reward }) => reward)
    .flatMap(({ attr, id }) => (attr === RoleAttrEnum.Hero ? [id] : []));

const isLucky = (cardId: number): boolean => tables.HeroCfg.get(cardId)!.star === LUCKY_STAR;

test('the first high summon is an attacker whom no beginner gets as a gift, even while lucky heroes run', async () => {
  const server = await Server.start({ isTest: true, isNew: true });
  onTestFinished(() => server.stop());
  for (let i = 0; i < 20; i++) {
    const openId = `new ${i}`;
    const client = await TestClient.enter(server, openId);
    const player = server.game.everybody().find(({ record }) => record.openId === openId)!;
    if (!i) expect(command(player, '@activity 6017')).toBe(true);
    expect(await client.ask(ProtoDef.SummonHighHero, { count: 1 })).not.toHaveProperty('error');
    const { cardId } = heroesOf(player).at(-1)!;
    expect(isLucky(cardId)).toBe(true);
    expect([GUARD, HEALER]).not.toContain(jobOf(cardId));
    expect(giftedCards()).not.toContain(cardId);
  }
});

test('the five-star hero whom the first ten-draw promises is no gift either', async () => {
  const server = await Server.start({ isTest: true, isNew: true });
  onTestFinished(() => server.stop());
  const promised = new Set<number>();
  const random = vi.spyOn(Math, 'random');
  for (let i = 0; i < 40; i++) {
    const client = await TestClient.enter(server, `new ${i}`);
    const player = server.game.everybody().find(({ record }) => record.openId === `new ${i}`)!;
    receive(player, [prop(Item.HighTicket, 10)]);
    // Ten times the same hero: only the promise brings another one.
    random.mockReturnValue(i / 40);
    await client.ask(ProtoDef.SummonHighHero, { count: 10 });
    const lucky = heroesOf(player).filter(({ cardId }) => isLucky(cardId));
    if (lucky.length === 1) promised.add(lucky[0].cardId);
  }
  random.mockRestore();
  expect(promised.size).toBeGreaterThan(5);
  expect(giftedCards().filter(card => promised.has(card))).toEqual([]);
});

test.each([PoolType.Common, PoolType.Rare])(
  'pool %i: full luck brings the grand prize each time, though the wheel is never refreshed',
  async type => {
    const server = await Server.start();
    onTestFinished(() => server.stop());
    const client = await TestClient.enter(server, 'ann');
    const [player] = server.game.everybody();
    receive(player, [prop(Item.LuckCoin, 200), prop(Item.HighLuckCoin, 200)], RewardType.GET_ITEM);
    const full = tables.GlobalCfg.get(FountainSetting.MaxLuck)!.mapValue![type];
    let kept = 0;
    let isPromised = false;
    for (let i = 0; i < 200; i++) {
      const reply = await client.ask(ProtoDef.onFountainTurn, { type, luckType: LuckType.Once });
      if ('error' in reply) throw new Error(String(reply.error));
      const { id, lucky, msgPosGoods } = reply;
      const grand = msgPosGoods.find(({ pos }) => pos === GRAND_POSITION)!;
      if (isPromised) {
        expect(id).toEqual([grand.id]);
        kept++;
      }
      isPromised = lucky === full;
      // The wheel shows a prize that has run out in grey.
      if (isPromised) expect(grand.getNum).toBe(0);
    }
    expect(kept).toBeGreaterThan(1);
  },
);
