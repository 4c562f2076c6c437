import { beforeEach, expect, test, vi } from 'vitest';
import { MsgTips } from '#app/components/pop/MsgTips';
import { GuideConfig } from '#app/view/guide/GuideConfig';
import { GameConst } from '#client/GameConst';
import { EFuncType } from '#enums/EFuncType';
import { GuideId, GuideStartType, GuideStepBeginId, GuideTypeEunm } from '#enums/guide';
import { tables } from '../../../server/tables';
import { rows } from '../../../tests/rows';
import { BattleData } from './BattleData';
import { BattleSetData } from './BattleSetData';
import { DungeonData } from './DungeonData';
import { GuideData } from './GuideData';
import { HangUpData } from './HangUpData';
import { HeroData } from './HeroData';
import { RoleData } from './RoleData';
import { VipData } from './VipData';
import { WorldBossData } from './WorldBossData';

const { Level, GuanKa, VipTask, HeroNum, TeamNum, VipLevel, BattleFail, TaskRoad } = GuideStartType;

const guide = (id: GuideId, row: object = {}) => ({
  id,
  startType: Level,
  start: 1,
  end: 50,
  show: 1,
  sort: 1,
  ...row,
});

const world = { boss: false };
vi.spyOn(HangUpData, 'maxMainLine', 'get').mockReturnValue({ id: 10_105 } as never);
vi.spyOn(HeroData, 'heroData', 'get').mockReturnValue({ 7: {}, 8: {} } as never);
vi.spyOn(BattleSetData, 'getBattleTeamData').mockImplementation(
  type => ({ team: type === 10 ? [7, 0, 8, 0, 0, 0] : [] }) as never,
);
vi.spyOn(BattleData, 'doingBattle', 'get').mockReturnValue({ fightTypeId: 10, isWin: 0 } as never);
vi.spyOn(DungeonData, 'getOpenEndDiffTime').mockReturnValue(0);
vi.spyOn(VipData, 'taskGroupNum').mockReturnValue(3);
vi.spyOn(WorldBossData, 'checkOpen').mockImplementation(() => world.boss);
GuideConfig.initConf();

const toasts: string[] = [];
beforeEach(() => {
  GuideData.clear();
  RoleData.clear();
  Object.assign(RoleData, { level: 10, vipLv: 2 });
  GameConst.IsTrial = false;
  toasts.length = 0;
  vi.spyOn(MsgTips, 'tipsError').mockImplementation(text => toasts.push(text));
  vi.spyOn(MsgTips, 'tipsInfo').mockImplementation(text => toasts.push(text));
});

test.each([
  ['a level that is reached', { startType: Level, start: 10 }, true],
  ['a level to come', { startType: Level, start: 11 }, false],
  ['the level at which it is over', { startType: Level, end: 10 }, false],
  ['a stage that is passed', { startType: GuanKa, start: 10_104 }, true],
  ['the stage where the player stands', { startType: GuanKa, start: 10_105 }, false],
  ['heroes', { startType: HeroNum, start: 2 }, true],
  ['more heroes', { startType: HeroNum, start: 3 }, false],
  ['a place in the formation', { startType: TeamNum, start: 2 }, true],
  ['a place that is empty', { startType: TeamNum, start: 3 }, false],
  ['a VIP level', { startType: VipLevel, start: 2 }, true],
  ['a lost battle of the campaign', { startType: BattleFail }, true],
  ['a group of tasks that is behind', { startType: TaskRoad, start: 2 }, true],
  ['the group of tasks at hand', { startType: TaskRoad, start: 3 }, false],
  ["the player's own wish", { startType: VipTask, start: 0 }, false],
])('a guide that waits for %s', (_, row, can) => {
  rows('GuideCfg', guide(GuideId.Sign, row));
  expect(GuideData.curGuideId).toBe(can ? GuideId.Sign : 0);
});

test('some guides are off in a build under review', () => {
  rows('GuideCfg', guide(GuideId.Sign, { show: 0 }));
  expect(GuideData.isCanGuide(GuideId.Sign)).toBe(true);
  GameConst.IsTrial = true;
  expect(GuideData.isCanGuide(GuideId.Sign)).toBe(false);
});

test('guides start in order, and each counts as done once its last step began or it was skipped', () => {
  const first = GuideId.Tower;
  const second = GuideId.Sign;
  const third = GuideId.JJC;
  rows('GuideCfg', guide(third, { sort: 2 }), guide(first), guide(second), guide(99 as GuideId, { sort: 0 }));
  rows('GuideStepCfg', { id: 1, guideId: second, guideNum: 1 }, { id: 2, guideId: second, guideNum: 2 });
  const order = [GuideData.curGuideId];
  GuideData.fnisStepIds(1);
  order.push(GuideData.curGuideId);
  GuideData.fnisStepIds(2);
  order.push(GuideData.curGuideId);
  GuideData.initData([first], []);
  order.push(GuideData.curGuideId);
  GuideData.fnisGuideId(third);
  expect([...order, GuideData.curGuideId]).toEqual([second, second, first, third, 0]);
});

test('a guide to a mode with opening hours starts only during them, without a message', () => {
  const open = { functionId: EFuncType.WorldBoss, defaultBtn: 1, con: [] };
  rows('GuideCfg', guide(GuideId.WorldBoss, { funType: EFuncType.WorldBoss }));
  const isOffered = (functionRow: object, boss: boolean) => {
    rows('FunctionOpenCfg', functionRow);
    world.boss = boss;
    return GuideData.curGuideId !== 0;
  };
  expect([isOffered({ ...open, con: [{ lv: 99 }] }, true), isOffered(open, false), isOffered(open, true)]).toEqual([
    false,
    false,
    true,
  ]);
  expect(toasts).toEqual([]);
});

test('the table rows of each guide describe its steps in order', () => {
  for (const { id } of tables.GuideCfg.values()) {
    const steps = GuideConfig.getStepsByGuideId(id)!;
    const own = [...tables.GuideStepCfg.values()].filter(({ guideId }) => guideId === id);
    const shown = steps.filter(({ stepId }) => stepId > 0);
    // Two steps may share a row, and a step that finishes the guide early bears the last number.
    expect(own.map(row => row.id)).toEqual([...new Set(shown.map(({ stepId }) => stepId))]);
    for (const [i, { guideNum }] of own.entries()) expect([i + 1, own.length]).toContain(guideNum);
    const talks = shown.filter(({ type }) => type === GuideTypeEunm.Talk).map(({ stepId }) => stepId);
    for (const { id: step, storyLan, jumpTime } of own) {
      // A talk without words goes on by itself.
      if (talks.includes(step)) expect(storyLan || jumpTime, String(step)).toBeTruthy();
      else expect(storyLan, String(step)).toBeFalsy();
    }
  }
});

test('the step ids of every guide are ascending and not shared with other guides', () => {
  const ids = Object.entries(GuideId).filter(([name]) => Number.isNaN(Number(name)));
  const begins = Object.values(GuideStepBeginId).filter(id => typeof id === 'number');
  for (const [name, id] of ids) {
    const steps = GuideConfig.getStepsByGuideId(id as GuideId)!.map(({ stepId }) => stepId);
    const shown = steps.filter(stepId => stepId > 0);
    expect(shown, name).toEqual([...shown].sort((a, b) => a - b));
    const begin = GuideStepBeginId[name as keyof typeof GuideStepBeginId];
    const end = Math.min(...begins.filter(other => other > begin), 9999);
    expect(shown[0] >= begin && shown.at(-1)! < end, name).toBe(true);
  }
});
