import { afterEach, beforeEach, expect, it } from 'vitest';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { Server } from '../../server/Server';
import { Player } from '../Player';
import { startServer } from '../startServer';

// What players do with their things: from the list in the bag to the reward that pops up.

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

/** On the server. */
function gold(): number {
  const account = server.game.everybody().find(({ connection }) => connection?.isOpen)!;
  return server.game.stores.get(RoleAttrEnum.Gold)!.count(account, 0, RoleAttrEnum.Gold);
}

/** Opens a page of the bag, and taps the item with that amount. */
async function tapOne(page: string, amount: string): Promise<void> {
  await player.tap(page);
  await player.rest(500);
  await player.tap(amount);
}

it('lights a firework and sells some gear', async () => {
  await player.enterGame();
  const before = gold();
  await player.tap('背包');
  // The tabs rise one by one.
  await player.rest(2000);
  await tapOne('道具', '1');
  await player.see('灯节花火');
  await player.tap('使用');
  await player.see('88888');
  await player.tap('btn_sure');
  await player.miss('88888');

  await tapOne('装备', '6');
  await player.tap('出售');
  await player.see('com_selector');
  await player.tap('出售');
  await player.tap('确定');
  await player.see('金币');
  expect(gold()).toBeGreaterThan(before + 88_888);
  expect(player.errors).toEqual([]);
});
