import { describe, expect, it, onTestFinished } from 'vitest';
import { GuideData } from '#app/data/GuideData';
import { RoleData } from '#app/data/RoleData';
import { SevenLoginData } from '#app/data/SevenLoginData';
import { GuideControll } from '#app/view/guide/GuideControll';
import { TextInput } from '#engine';
import { GuideId, GuideStepBeginId } from '#enums/guide';
import { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { FIRST_STAGE, stageId } from '#formats/stage';
import { frontierOf } from '../server/game/features/campaign';
import { guideOf } from '../server/game/features/guide';
import { heroesOf } from '../server/game/features/heroes';
import { tables } from '../server/tables';
import * as game from './quietGame';

game.useGame({ isNew: true });

const SKIP = '跳过引导';

const runningGuide = (): Promise<GuideId> => game.until(() => GuideControll.getCurrStep()?.id);
const isAt = (step: number): boolean => GuideControll.getCurrStep()?.stepId === step;

/** The suggested name may be taken by the account of an earlier test. */
async function acceptName(): Promise<void> {
  if (game.topView() !== 'NameRoleView') return;
  await game.typeInto(game.shownNodes().find(node => node instanceof TextInput)!, `新人${game.me().rid % 10_000}`);
  await game.tap('确定');
}

/** Follows guide after guide until none is due, or until this one begins. Returns the steps seen of each. */
async function followUntil(stop?: GuideId): Promise<Map<GuideId, number[]>> {
  const seen = new Map<GuideId, number[]>();
  while (GuideControll.isGuiding || GuideData.curGuideId) {
    const id = await runningGuide();
    if (id === stop) break;
    seen.set(id, await game.followGuide(id, acceptName));
  }
  return seen;
}

/** Follows the guides up to the moment at which this step begins. */
async function followTo(guide: GuideId, step: number): Promise<void> {
  await followUntil(guide);
  for (let turn = 0; !isAt(step); turn++) {
    expect(turn, `stuck at ${GuideControll.getCurrStep()?.stepId}: ${game.texts()}`).toBeLessThan(100);
    await game.obeyGuide();
    await game.pass(500);
  }
}

it('leads a beginner through two stages to a raised hero, without losing a step or refusing a tap', async () => {
  const seen = await followUntil();

  const { GuideTalk, ChangeName, BattleHandle, PassGift, Template, HeroHandle, HangUpGift, TeamFight, HeroLvUp } =
    GuideId;
  const chain = [
    GuideTalk,
    ChangeName,
    BattleHandle,
    PassGift,
    Template,
    HeroHandle,
    HangUpGift,
    TeamFight,
    HeroLvUp,
    GuideId.OnlineGift,
  ];
  expect([...seen.keys()].filter(id => chain.includes(id))).toEqual(chain);
  for (const id of chain) {
    const rows = [...tables.GuideStepCfg.values()].filter(({ guideId }) => guideId === id);
    expect(seen.get(id), GuideId[id]).toEqual(rows.map(row => row.id));
  }
  expect(frontierOf(game.me())).toBe(stageId(1, 3));
  expect(Math.max(...heroesOf(game.me()).map(({ level }) => level))).toBeGreaterThan(5);
  expect(heroesOf(game.me()).flatMap(({ equipId }) => equipId)).toHaveLength(1);
  expect(game.toasts).toEqual(['设置成功']);
  // The first day's login reward has waited for the guides.
  expect(game.topView()).toBe('SevenLoginView');
  await game.tap('btn_close');
  await game.until(() => !game.topView());

  await game.enterAs();
  await game.pass(3000);
  expect(GuideControll.isGuiding).toBe(false);
});

it('leads to the VIP tasks at the first new level after the third stage, which is ready to claim', async () => {
  await followUntil();
  await game.tap('战役');
  await game.tap('挑战');
  await game.tap('挑战', 'HangUpSureView');
  await game.tap('btnFight');
  await game.skipBattle();
  await game.closeViews();
  await game.pass(1000);
  expect(frontierOf(game.me())).toBe(stageId(1, 4));
  await game.setLevel(RoleData.level + 1);
  await game.pass(2000);
  await game.closeViews();
  expect((await followUntil()).has(GuideId.Vip)).toBe(true);
  expect(game.sent(ProtoDef.DrawVipTaskRew)).toEqual([{ taskId: 101 }]);
});

it('announces the market once, in the level-up window, and then leads there', async () => {
  guideOf(game.me()).largeGuide = [...tables.GuideCfg.keys()].map(Number).filter(id => id !== GuideId.Market);
  SevenLoginData.popPanel = true;
  await game.setLevel(6);
  await game.pass(3000);
  await game.tap('战役');
  await game.giveGoods({ attr: RoleAttrEnum.Exp, id: 0, num: tables.RoleUpCfg.get(6)!.exp });
  await game.see('LevelRewardView');
  await game.pass(2000);
  game.tapAt({ x: 4, y: 4 });
  await game.see('点击继续');
  expect(game.topView()).toBeUndefined();
  expect(await game.followGuide(GuideId.Market)).toContain(GuideStepBeginId.Market + 20);
});

it('shows the idle earnings behind a new level before the guide of that level begins', async () => {
  guideOf(game.me()).largeGuide = [...tables.GuideCfg.keys()].map(Number).filter(id => id !== GuideId.EquipCompose);
  SevenLoginData.popPanel = true;
  await game.setLevel(9);
  await game.giveGoods({ attr: RoleAttrEnum.Exp, id: 0, num: tables.RoleUpCfg.get(9)!.exp - 50 });
  await game.pass(3000);
  while (game.topView()) await game.tap('btn_close');
  await game.tap('战役');
  await game.skipTime(2 * 3600);
  await game.tap('rewardBox');
  await game.see('LevelRewardView');
  game.tapAt({ x: 4, y: 4 });
  await game.pass(3000);
  expect([game.topView(), GuideControll.isGuiding]).toEqual(['HangUpDrop', false]);
  game.tapAt({ x: 4, y: 4 });
  expect(await game.followGuide(GuideId.EquipCompose)).not.toEqual([]);
});

it.each([
  ['BattleHandle', 45],
  ['PassGift', 15],
  ['Template', 25],
  ['TeamFight', 35],
] as const)('goes on with the next guide after a reload in %s, once its action is done', async (name, offset) => {
  await followTo(GuideId[name], GuideStepBeginId[name] + offset);
  await game.pass(100);
  await game.enterAs();
  expect([...(await followUntil()).keys()]).not.toContain(GuideId[name]);
  expect(guideOf(game.me()).largeGuide).toContain(GuideId.HeroLvUp);
});

it.each([
  ['BattleHandle', 45],
  ['TeamFight', 35],
] as const)('finishes %s when the battle ends during its words', async (name, offset) => {
  await followTo(GuideId[name], GuideStepBeginId[name] + offset);
  await game.skipBattle();
  await followUntil();
  expect(guideOf(game.me()).largeGuide).toContain(GuideId.HeroLvUp);
});

it('shows the pieces to a player who left the bag on another tab', async () => {
  await followUntil(GuideId.Template);
  GuideControll.guideFinish();
  await game.tap('背包');
  await game.tap('道具');
  await game.tap('主城');
  GuideControll.checkGuide();
  expect(await game.followGuide(GuideId.Template)).toContain(GuideStepBeginId.Template + 30);
});

describe('without the first guides', () => {
  async function skipGuides(): Promise<void> {
    guideOf(game.me()).largeGuide = [...tables.GuideCfg.keys()].map(Number).filter(id => id !== GuideId.FailUpgrade);
    await game.enterAs();
    await game.pass(2000);
  }

  async function openFormation(): Promise<void> {
    await skipGuides();
    await game.tap('战役');
    await game.tap('btn_fight');
    await game.tap('btn_fight', 'HangUpSureView');
  }

  async function loseFirstStage(): Promise<void> {
    const stage = tables.MainLineCfg.get(FIRST_STAGE)!;
    const { mons } = stage;
    stage.mons = tables.MainLineCfg.get(stageId(3, 1))!.mons;
    onTestFinished(() => void Object.assign(stage, { mons }));
    await openFormation();
    await game.tap('BattleSetItem');
    await game.tap('btnFight');
    await game.skipBattle();
  }

  it('leads from a defeat to a hero of the formation', async () => {
    await loseFirstStage();
    const first = GuideStepBeginId.FailUpgrade;
    expect(await game.followGuide(GuideId.FailUpgrade)).toEqual([first, first + 5, first + 10, first + 15]);
    expect(game.topView()).toBe('HeroMainView');
  });

  it.each([
    ['leaves', () => game.tap('btn_sure', 'BattleResult')],
    ['skips', () => game.tap(SKIP)],
  ])('runs a later guide in full after the player %s the one of the defeat', async (_, leave) => {
    await loseFirstStage();
    await game.tap('点击继续');
    await game.pass(1000);
    await leave();
    await game.closeViews();
    expect(GuideControll.isGuiding).toBe(false);
    GuideControll.toGuide(GuideId.GuideTalk);
    expect(await game.followGuide(GuideId.GuideTalk)).toEqual([GuideStepBeginId.GuideTalk]);
  });

  it('answers the diamond plus of the top bar', async () => {
    await skipGuides();
    await game.tap(game.findAll('img_add', 'MainTopComp').at(-1)!);
    expect(game.toasts.length > 0 || game.topView() !== undefined).toBe(true);
  });

  it('says why there is no totem yet, and closes at the corner of its frame', async () => {
    await openFormation();
    await game.tap('img_frame', 'BattleTotemCom');
    expect(game.texts().join()).toMatch(/图腾还在沉睡，角色达到\d+级后开启/);
    await game.tap('img_close', 'TotemSelectView');
    expect(game.topView()).toBe('BattleSetView');
  });
});
