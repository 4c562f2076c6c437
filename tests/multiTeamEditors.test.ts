import { expect, test, vi } from 'vitest';
import type { BaseList } from '#app/components/base/BaseList';
import { BattleSetData } from '#app/data/BattleSetData';
import { getHeroByTeam } from '#app/data/hero/lists';
import type { PlacedHero } from '#app/view/jjc/formation/JJCBattleSetItem';
import type { SlotRow } from '#app/view/jjc/formation/SlotRow';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { EditorMode } from '#enums/arenas';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { FormationType } from '#enums/formation';
import { ProtoDef } from '#enums/ProtoDef';
import { findHero, removeHeroes } from '../server/game/features/heroes';
import * as game from './quietGame';

game.useGame();

const TYPES = [FormationType.ARENA_3_1_ATK, FormationType.ARENA_3_2_ATK, FormationType.ARENA_3_3_ATK];
const EMPTY = [0, 0, 0, 0, 0, 0];

const heroIds = () => getHeroByTeam(0, true).map(({ id }) => id);
const rowOf = (team: number) => game.findAll(`row_${team}`)[0] as SlotRow;
const shownTeams = () => [1, 2, 3].map(team => rowOf(team).places.map(place => place.getHid()));

async function openEditor(type: EditorMode, cBack: () => void): Promise<void> {
  R.notifyView(EEvent.Battle_MultiplexBattleSet, { type, formationList: TYPES, fightType: TYPES[0], cBack });
  await game.see('MultiplexBattleSetItem');
}

test('an attack starts from the store, and saves all three teams after a drag and a swap', async () => {
  const [a, b] = heroIds();
  const cBack = vi.fn();
  BattleSetData.setBattleSetData(TYPES[0], [a, -1, b]);
  await openEditor(EditorMode.Attack, cBack);
  expect(shownTeams()).toEqual([[a, 0, b, 0, 0, 0], EMPTY, EMPTY]);
  await game.dragOnto(rowOf(1).places[0], rowOf(2).places[5]);
  for (const team of [2, 3]) await game.tap(`btn_team_${team}`);
  await game.tap('挑战');
  expect(game.sent(ProtoDef.onFormationSave).map(({ formationId, heroIds }) => [formationId, heroIds])).toEqual([
    [TYPES[0], [0, 0, b, 0, 0, 0]],
    [TYPES[1], EMPTY],
    [TYPES[2], [0, 0, 0, 0, 0, a]],
  ]);
  expect([cBack.mock.calls.length, game.sees('MultiplexBattleSetView')]).toEqual([1, false]);
});

test('a tap takes a hero out, and one who is moved within the own place stays', async () => {
  const [a] = heroIds();
  BattleSetData.setBattleSetData(TYPES[0], [a]);
  await openEditor(EditorMode.Attack, vi.fn());
  await game.drag(rowOf(1).places[0], 5, 0);
  expect(shownTeams()[0][0]).toBe(a);
  await game.tap(rowOf(1).places[0]);
  expect(shownTeams()[0][0]).toBe(0);
});

test('a hero who was spent under another screen has left the slots and the list', async () => {
  const [a, b] = heroIds();
  BattleSetData.setBattleSetData(TYPES[0], [a, b]);
  await openEditor(EditorMode.Attack, vi.fn());
  const { list_item } = ViewMgr.view as unknown as { list_item: BaseList };
  const isListed = () => list_item.array.some(entry => (entry as PlacedHero).data.id === a);
  expect(isListed()).toBe(true);
  await game.openFunction(EFuncType.FZ_FenJie);
  removeHeroes(game.me(), [findHero(game.me(), a)]);
  await game.pass(100);
  ViewMgr.history();
  await game.pass(500);
  expect([shownTeams()[0], isListed()]).toEqual([[0, b, 0, 0, 0, 0], false]);
});

test('a defence starts empty, needs a hero, and is not saved', async () => {
  const cBack = vi.fn();
  BattleSetData.setBattleSetData(TYPES[0], heroIds().slice(0, 6));
  await openEditor(EditorMode.Defence, cBack);
  await game.tap('保存');
  await game.tap(game.findAll('MultiplexBattleSetItem')[0]);
  await game.tap('保存');
  expect([game.toasts, cBack.mock.calls.length, game.sent(ProtoDef.onFormationSave)]).toEqual([
    ['请选择出战的英雄'],
    1,
    [],
  ]);
});

test('the picker copies checked line-ups into the first empty team, until all three are taken', async () => {
  const lineUps = [0, 1, 2, 3].map(i => heroIds().slice(6 * i, 6 * i + 6));
  BattleSetData.battleSetData = Object.fromEntries(lineUps.map((team, i) => [i + 1, { team, craftId: 0 }]));
  R.notifyView(EEvent.Battle_TeamSetOpen, { functionType: EFuncType.TeamMine });
  await game.see('BattleTeamSetItem');
  for (const i of [0, 1, 2, 3, 1, 3]) await game.tap('box_check', game.findAll('BattleTeamSetItem')[i]);
  expect([shownTeams(), game.toasts]).toEqual([[lineUps[0], lineUps[3], lineUps[2]], ['队伍已满']]);
});
