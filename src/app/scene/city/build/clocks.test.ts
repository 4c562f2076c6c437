import { beforeEach, expect, test } from 'vitest';
import { DungeonData } from '#app/data/DungeonData';
import { MineData } from '#app/data/MineData';
import { DungeonModel } from '#app/model/DungeonModel';
import { WorldBossModel } from '#app/model/WorldBossModel';
import { L } from '#core/config/L';
import { LocalData } from '#core/utils/LocalData';
import { TimeUtils } from '#core/utils/TimeUtils';
import { clock, Image, Label, Node } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { rows } from '../../../../../tests/rows';
import { BuildMgr } from '../BuildMgr';
import type { CityBuilding } from '../CityBuilding';
import { makeController } from './controllers';

const { Dungeon, WorldBoss, SingleMine } = EFuncType;

const TEXTS = { 1170016: '%s left', 1170017: 'in %s', 1170019: 'd', 1190017: 'open' };
const find = L.getLan;
Object.assign(L, {
  getLan: (id: number) => TEXTS[id as keyof typeof TEXTS] ?? find(id),
  getLanFM: (id: number, time: string) => TEXTS[id as keyof typeof TEXTS].replace('%s', time),
});

/** A building of which only the clock matters. */
function stand(func: EFuncType): () => string | null {
  const node = new Node();
  const addText = (text: Label) => node.addChild(text);
  const building = Object.assign(node, { func, isCreated: true, node_build: new Image(), addText });
  const ctrl = makeController(building as unknown as CityBuilding)!;
  BuildMgr.buildMaps.set(func, { onRefresh: () => ctrl.onRefresh() } as CityBuilding);
  ctrl.onCreate();
  return () => {
    const label = building.children.find(child => child instanceof Label);
    return label?.visible ? (label as Label).text : null;
  };
}

/** A Wednesday, at ten. */
const NOW = new Date(2024, 4, 15, 10).getTime();
const at = (hours: number): number => NOW / 1000 + hours * 3600;

beforeEach(() => {
  TimeUtils.sync(NOW);
  DungeonData.clear();
  const open = { parentFunId: EFuncType.MainCity, defaultBtn: 1, showBtn: 1, con: [] };
  rows('FunctionOpenCfg', ...[Dungeon, WorldBoss, SingleMine].map(functionId => ({ functionId, ...open })));
});

test.each([
  ['nothing is known', { nextOpenTime: 0, closeTime: 0 }, null],
  ['both are over', { nextOpenTime: at(-2), closeTime: at(-1) }, null],
  ['the next period is ahead', { nextOpenTime: at(1), closeTime: at(2) }, 'in 01:00'],
  ['it is open', { nextOpenTime: at(24), closeTime: at(1.5) }, '01:30 left'],
  ['it is open for days', { nextOpenTime: at(90), closeTime: at(25) }, '01天01:00 left'],
  ['it is over until the next', { nextOpenTime: at(25), closeTime: at(-1) }, 'in 1天01:00'],
])('the world boss: %s', (_, times, text) => {
  const textOf = stand(WorldBoss);
  WorldBossModel.onWorldBossTimeResp_1201007(times);
  expect(textOf()).toBe(text);
});

test("the temple's label shows its opening time, and each push restarts the countdown", () => {
  const textOf = stand(Dungeon);
  expect(textOf()).toBe(null);
  DungeonModel.BloodTempleTimeResp({ openEndTime: 0, closeEndTime: at(3) });
  expect([textOf(), LocalData.getData(DungeonData.SkipKey)]).toEqual(['in 03:00', '0']);
  // The countdown ends, and its clock with it.
  TimeUtils.sync(NOW + 4 * 3_600_000);
  clock.tick(2000);
  DungeonModel.BloodTempleTimeResp({ openEndTime: at(6), closeEndTime: 0 });
  expect(textOf()).toBe('open');
  TimeUtils.sync(NOW + 7 * 3_600_000);
  DungeonModel.BloodTempleTimeResp({ openEndTime: at(6), closeEndTime: at(8) });
  expect(textOf()).toBe('in 01:00');
});

test.each([
  ['a day of fighting', 'MON,WED', 'TUE', '14:00 left', true],
  ['another day', 'MON', 'WED', null, false],
  ['every day, which names none', '*', '?', null, false],
])('the mine: %s', (_, begin, end, text, isOpen) => {
  const row = (id: number) => ({ id, actBeginCron: `0 0 0 ? * ${begin}`, actEndCron: `0 0 0 ? * ${end}` });
  rows('MineZoneCfg', row(1));
  expect([stand(SingleMine)(), MineData.getDayCron().isopen]).toEqual([text, isOpen]);
});

test("an opening mode takes precedence over another mode's notice", () => {
  const wednesday = '0 0 0 ? * WED';
  rows(
    'MineZoneCfg',
    { id: 1, actBeginCron: '', actEndCron: wednesday },
    { id: 2, actBeginCron: wednesday, actEndCron: '' },
  );
  expect(MineData.getDayCron().isopen).toBe(true);
});
