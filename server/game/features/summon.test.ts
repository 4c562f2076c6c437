import { expect, onTestFinished, test } from 'vitest';
import { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { Server } from '../../Server';
import { tables } from '../../tables';
import { command } from '../commands';
import { jobOf } from '../startingHeroes';
import { TestClient } from '../TestClient';
import { heroesOf } from './heroes';

const GUARD = 2;
const HEALER = 5;

test('the first high summon is an attacker whom the campaign does not give as well, even while lucky heroes run', async () => {
  const server = await Server.start({ isTest: true, isNew: true });
  onTestFinished(() => server.stop());
  const gifts = [...tables.CustomrRewardCfg.values()].flatMap(({ reward }) => reward);
  const given = gifts.flatMap(({ attr, id }) => (attr === RoleAttrEnum.Hero ? [id] : []));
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
