import { MineData } from '#app/data/MineData';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { EEvent } from '#enums/event/EEvent';
import { heroesOf } from '../server/game/features/heroes';
import { fieldOf, visitOf } from '../server/game/mines/field';
import { SINGLE, TEAM } from '../server/game/mines/modes';
import { endTeam } from '../server/game/mines/teamMap';
import { teamsOf } from '../server/game/mines/teams';
import type { Player } from '../server/game/Player';
import * as game from './quietGame';

// What the tests of both modes of the mine war share.

export const MAP = 'MineMainView';

/** The tests of a file share the maps: this takes the earlier tests' players off them. */
export function resetMines(): void {
  const { game: server } = game.server;
  for (const team of teamsOf(server)) endTeam(server, team);
  for (const mode of [SINGLE, TEAM]) {
    const field = fieldOf(server, mode);
    field.splice(
      0,
      field.length,
      ...field.filter(({ sideId, protectedUntil }) => server.find(sideId)?.isComputer && !protectedUntil),
    );
    visitOf(game.me(), mode).mapId = 1;
  }
}

export async function openEntry(): Promise<void> {
  R.notifyView(EEvent.Mine_MineEnterOpen);
  await game.see('MineEnterView');
  await game.pass(600);
}

export const tapMine = (slot: number) => game.tap('img_mine', `m_MineItem_${slot}`);

export const heldMines = (): number[] => MineData.getOccupyList().map(({ temId }) => temId);

/** A player's hero ids, the strongest first. */
export const bestHeroes = (player: Player): number[] =>
  heroesOf(player)
    .toSorted((a, b) => b.power - a.power)
    .map(({ id }) => id);

/** Places the first heroes of the editor's list. */
export async function placeHeroes(count: number): Promise<void> {
  await game.see('BattleSetItem');
  await game.pass(400);
  for (const cell of game.findAll('BattleSetItem').slice(0, count)) await game.tap(cell);
}

/** Skips the battle, and closes its result. */
export async function finishBattle(): Promise<void> {
  await game.skipBattle();
  await game.pass(2000);
  while (ViewMgr.view && !game.topView()?.startsWith('Mine')) {
    ViewMgr.history();
    await game.pass(500);
  }
}

/** The server's tick runs with its clock. */
export async function wait(seconds: number): Promise<void> {
  for (let i = 0; i < seconds; i++) {
    await game.pass(1000);
    game.server.game.tick();
  }
  await game.pass(200);
}
