import { afterEach, beforeEach, expect, test } from 'vitest';
import { FormationType } from '#enums/formation';
import { ProtoDef } from '#enums/ProtoDef';
import { Server } from '../../Server';
import { tables } from '../../tables';
import type { Player } from '../Player';
import { topLevel } from '../startingHeroes';
import { TestClient } from '../TestClient';
import { formationOf } from './formation';
import { heroesOf } from './heroes';

let server: Server;
beforeEach(async () => {
  server = await Server.start();
});
afterEach(() => server.stop());

/** Raises the heroes who fight the boss to their highest star and level. */
function raiseTeam(player: Player): void {
  const { heroIds } = formationOf(player, FormationType.FACTION_TASK_ATK);
  for (const hero of heroesOf(player).filter(({ id }) => heroIds.includes(id))) {
    const { heroId } = tables.HeroCfg.get(hero.cardId)!;
    hero.cardId = [...tables.HeroCfg.values()].findLast(card => card.heroId === heroId)!.cardId;
    hero.level = topLevel(hero.cardId);
  }
}

test.each([false, true])(
  'the boss falls when all people of the guild have fought; with the strongest heroes: %s',
  async isStrong => {
    const clients: TestClient[] = [];
    for (const name of ['ann', 'bob', 'eve']) clients.push(await TestClient.enter(server, name));
    if (isStrong) for (const player of server.game.online) raiseTeam(player);
    const health = async (): Promise<number> => (await clients[0].ask(ProtoDef.MissionInfoReq)).hp;
    server.game.moveClock('00:00');
    const percents = [await health()];
    // By then the computer players have fought, too.
    server.game.moveClock('23:59');
    for (const client of clients) {
      percents.push(await health());
      for (let i = 0; i < 3; i++) await client.askUnchecked(ProtoDef.MissionBossFightReq, {});
    }
    expect(percents[0]).toBe(100);
    // Two strong friends leave it alive for the third.
    if (isStrong) expect(percents[3]).toBeGreaterThan(5);
    // The computer players deal a few percent more or less each day.
    expect(await health()).toBeLessThan(10);
  },
);
