import { afterEach, beforeEach, expect, it } from 'vitest';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { heroesOf, pushHeroes } from '../../server/game/features/heroes';
import type { Player as Account } from '../../server/game/Player';
import type { Server } from '../../server/Server';
import { tables } from '../../server/tables';
import { gold } from '../../server/tables/give';
import { Player } from '../Player';
import { startServer } from '../startServer';

// Raising a hero as players do: from the list of heroes to its page, and there with a finger on the button.

/** Above the places where more of a thing is to be had. */
const SOURCES = '获取途径';

let server: Server;
let player: Player;
beforeEach(async () => {
  server = await startServer();
  player = await Player.join({ server, query: 'openId=ann' });
});
afterEach(async () => {
  await player.close();
  await server.stop();
});

/** The connected player's record on the server. */
const account = (): Account => server.game.everybody().find(({ connection }) => connection?.isOpen)!;

function setGold(who: Account, amount: number): void {
  const purse = server.game.stores.get(RoleAttrEnum.Gold)!;
  purse.add(who, [gold(amount - purse.count(who, 0, RoleAttrEnum.Gold))]);
}

/** Holds it until something shows, and a little longer. */
async function hold(what: string, end: string): Promise<void> {
  const { x, y } = await player.see(what);
  await player.page.mouse.move(x, y);
  await player.page.mouse.down();
  await player.see(end);
  await player.rest(500);
  await player.page.mouse.up();
}

/** Closes a window by a tap beside it, once it has come to rest. */
async function tapBeside(): Promise<void> {
  await player.rest(800);
  await player.tapAt(3, 3);
  await player.rest(500);
}

it('levels up a hero by taps and by holding, as far as the gold goes', async () => {
  await player.enterGame();
  const who = account();
  const [hero] = heroesOf(who);
  hero.level = 32;
  pushHeroes(who, [hero]);

  await player.tap('英雄');
  await player.tap('32');
  await player.see('32/40');
  await player.tap('btn_up');
  await player.see('33/40');

  setGold(who, 0);
  await player.see('0');
  await player.tap('btn_up');
  await player.see(SOURCES);
  await tapBeside();
  await player.miss(SOURCES);
  expect(hero.level).toBe(33);

  // A hold ends before a level that has to be broken through.
  setGold(who, 1_000_000);
  await hold('btn_up', '40/40');
  expect(hero.level).toBe(40);
  await player.tap('btn_up');
  await player.tap('btn_sure');
  await player.see('img_title');
  await tapBeside();
  await player.see('41/60');

  // And it ends with the gold.
  const costs = [42, 43].map(level => tables.HeroUpCfg.get(level)!.cost[0].num);
  setGold(who, costs.reduce((sum, cost) => sum + cost) + 1);
  await hold('btn_up', '43/60');
  await player.see(SOURCES);
  expect(hero.level).toBe(43);
  expect(player.errors).toEqual([]);
});
