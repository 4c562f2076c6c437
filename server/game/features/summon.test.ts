import { expect, test } from 'vitest';
import { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { tables } from '../../tables';
import { command } from '../commands';
import { jobOf } from '../startingHeroes';
import { TestClient } from '../TestClient';
import { player, server, useBeginner } from '../useBeginner';
import { heroesOf } from './heroes';

useBeginner();

const HEALER = 5;
const GUARD = 2;

test('the first high summon brings a five-star attacker whom the campaign does not give as well', async () => {
  command(player, '@activity 6017'); // The lucky heroes, who replace five-star draws.
  const gifts = [...tables.CustomrRewardCfg.values()].flatMap(({ reward }) => reward);
  const given = gifts.flatMap(({ attr, id }) => (attr === RoleAttrEnum.Hero ? [id] : []));
  for (let i = 0; i < 20; i++) {
    const openId = `new ${i}`;
    const client = await TestClient.enter(server, openId);
    const beginner = server.game.everybody().find(({ record }) => record.openId === openId)!;
    expect(await client.ask(ProtoDef.SummonHighHero, { count: 1 })).not.toHaveProperty('error');
    const { cardId } = heroesOf(beginner).at(-1)!;
    expect(tables.HeroCfg.get(cardId)!.star).toBe(5);
    expect([HEALER, GUARD]).not.toContain(jobOf(cardId));
    expect(given).not.toContain(cardId);
  }
});
