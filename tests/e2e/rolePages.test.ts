import { afterEach, beforeEach, expect, it } from 'vitest';
import type { Player as ServedPlayer } from '../../server/game/Player';
import { roleOf } from '../../server/game/role';
import { TestClient } from '../../server/game/TestClient';
import type { Server } from '../../server/Server';
import { Player } from '../Player';
import { startServer } from '../startServer';

// The player's own pages, played in a real browser against the game server.

const WEEK = 7 * 86_400;
let server: Server;
let player: Player;
let ann: ServedPlayer;

beforeEach(async () => {
  server = await startServer();
  await TestClient.enter(server, 'ann', 12);
  [ann] = server.game.everybody();
  roleOf(ann).isNamed = false;
  player = await Player.join({ server, query: 'openId=ann' });
});
afterEach(async () => {
  await player.close();
  await server.stop();
});

/** Windows slide in: a tap meanwhile would miss. */
async function open(what: string, inside: string): Promise<void> {
  await player.tap(what);
  await player.see(inside);
  await player.rest(700);
}
async function type(name: string): Promise<void> {
  await player.tap('txt_name');
  await player.page.keyboard.press('Control+A');
  await player.page.keyboard.type(name);
  await player.page.keyboard.press('Enter');
  await player.tap('btn_rename');
}
/** The button at the right of a frame's line. */
async function tapBeside(line: string): Promise<void> {
  const { y } = await player.see(line);
  await player.tapAt(312, y + 12);
}

it('leads through names, heads, frames and switches, and finds them again after the next login', async () => {
  await player.enterGame();
  await open('myHead', 'btn_rename');

  await open('btn_rename', '免费改名');
  await Promise.all([player.see('名字只能使用汉字、字母、数字和下划线'), type('a b')]);
  await type('蓝铃花');
  await player.miss('txt_name');
  expect(roleOf(ann).nick).toBe('蓝铃花');
  await open('btn_rename', 'txt_name');
  await type('青苔');
  await open('_confirm', '青苔');
  await expect.poll(() => roleOf(ann).nick).toBe('青苔');

  await open('com_head', 'list_hero');
  await open('特殊头像', 'list_sp');
  await open('box_head', 'btn_change');
  await player.tap('btn_change');
  await player.miss('list_sp');
  await expect.poll(() => roleOf(ann).showHead).toBe(30_001);

  await open('com_head', 'list_hero');
  await open('头像框', '蓝潮之环');
  await Promise.all([player.see('获得了新的头像框'), tapBeside('蓝潮之环')]);
  await tapBeside('蓝潮之环');
  await expect.poll(() => roleOf(ann).showFrame).toBe(3);
  await player.tapAt(5, 5);
  await player.miss('list_border');

  await open('设置', 'btn_music');
  await player.tap('btn_music');
  await player.miss('on_music');
  await player.tap('btn_logout');
  await player.enterGame();
  await player.see('青苔');
  const shown = () => player.page.evaluate('R.app.menuLayer.children.at(-1).myHead.m_pHeadImg.src');
  expect(await shown()).toContain('head_sp1');

  // The limited head runs out while the player looks on. Each heartbeat sets the clock right again.
  const later = Number(await player.page.evaluate('TimeUtils.ServerTime')) + WEEK * 1000;
  const shownLater = async () => {
    await player.page.evaluate(`TimeUtils.ServerTime = ${later}`);
    return shown();
  };
  await expect.poll(shownLater).toContain('hero1.');
  await open('myHead', 'btn_rename');
  await open('设置', 'btn_music');
  expect([await player.sees('on_music'), await player.sees('on_sound')]).toEqual([false, true]);
  // A logout logs its closed connection, so only thrown errors count.
  expect(player.errors.filter(text => text.includes('Error:'))).toEqual([]);
});
