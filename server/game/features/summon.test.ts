import { expect, onTestFinished, test } from 'vitest';
import { FountainSetting, LuckType, PoolType } from '#enums/fountain';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { Server } from '../../Server';
import { tables } from '../../tables';
import { GRAND_POSITION } from '../../tables/fountain';
import { prop } from '../../tables/give';
import { Item } from '../../tables/items';
import { command } from '../commands';
import { receive } from '../goods';
import { jobOf } from '../startingHeroes';
import { TestClient } from '../TestClient';
import { heroesOf } from './heroes';

const GUARD = 2;
const HEALER = 5;

test('the first high summon is an attacker whom no beginner gets as a gift, even while lucky heroes run', async () => {
  const server = await Server.start({ isTest: true, isNew: true });
  onTestFinished(() => server.stop());
  const gifts = [...tables.CustomrRewardCfg.values(), ...tables.SevenDaysLoadingCfg.values()];
  const given = gifts
    .flatMap(({ reward }) => reward)
    .flatMap(({ attr, id }) => (attr === RoleAttrEnum.Hero ? [id] : []));
  for (let i = 0; i < 20; i++) {
    const openId = `new ${i}`;
    const client = await TestClient.enter(server, openId);
    const player = server.game.everybody().find(({ record }) => record.openId === openId)!;
    if (!i) expect(command(player, '@activity 6017')).toBe(true);
    expect(await client.ask(ProtoDef.SummonHighHero, { count: 1 })).not.toHaveProperty('error');
    const { cardId } = heroesOf(player).at(-1)!;
    expect(tables.HeroCfg.get(cardId)!.star).toBe(5);
    expect([GUARD, HEALER]).not.toContain(jobOf(cardId));
    expect(given).not.toContain(cardId);
  }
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
