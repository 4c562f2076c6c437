import { describe, expect, it, onTestFinished } from 'vitest';
import { BattleStudio } from '#app/battle/play/BattleStudio';
import { BattleSetData } from '#app/data/BattleSetData';
import { GuideData } from '#app/data/GuideData';
import { MatrixData } from '#app/data/MatrixData';
import { RoleData } from '#app/data/RoleData';
import { SevenLoginData } from '#app/data/SevenLoginData';
import { GuideControll } from '#app/view/guide/GuideControll';
import { C } from '#core/config/C';
import { TextInput } from '#engine';
import { BattleType } from '#enums/battle';
import { GuideId, GuideStepBeginId } from '#enums/guide';
import { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { FIRST_STAGE, stageId } from '#formats/stage';
import { campaignOf } from '../server/game/features/campaign';
import { guideOf } from '../server/game/features/guide';
import { tables } from '../server/tables';
import { diamonds, prop } from '../server/tables/give';
import { Item } from '../server/tables/items';
import { CONNECTION_ENDED } from './quiet/errors';
import * as game from './quietGame';

game.useGame({ isNew: true });

const SKIP = '跳过引导';

const isAt = (step: number): boolean => GuideControll.getCurrStep()?.stepId === step;

/** The suggested name may be taken by the account of an earlier test. */
async function acceptName(): Promise<void> {
  if (game.topView() !== 'NameRoleView') return;
  await game.typeInto(game.shownNodes().find(node => node instanceof TextInput)!, `新人${game.me().rid % 10_000}`);
  await game.tap('确定');
}

/** Fights the next stage and closes what follows, as a player does who is left alone. False on the way to a new chapter. */
async function fight(): Promise<boolean> {
  if (!game.sees('btn_fight')) await game.tap('战役');
  await game.tap('btn_fight');
  if (game.topView() === 'ATabView') {
    await game.pass(3000);
    await game.tap('finger');
    await game.tap('确定');
    return false;
  }
  await game.tap('挑战', 'HangUpSureView');
  await game.tap('btnFight');
  if (!BattleSetData.checkBattleSkip(BattleType.Main)) await game.skipBattle();
  await game.tap('btn_sure', 'BattleResult');
  // New levels, and the map after a chapter's last stage.
  for (let turn = 0; turn < 6 && !GuideControll.isGuiding; turn++) {
    await game.pass(1000);
    if (game.topView()) game.tapAt({ x: 4, y: 4 });
  }
  return true;
}

/** Plays on until this guide begins: follows every other one, and fights while none runs. Returns what happened. */
async function playTo(goal: GuideId): Promise<string[]> {
  const story: string[] = [];
  for (let turn = 0; turn < 60; turn++) {
    await game.pass(1000);
    const id = GuideControll.isGuiding ? GuideControll.getCurrStep()!.id : 0;
    if (id === goal) return story;
    if (id) {
      story.push(GuideId[id]);
      followed.set(id, await game.followGuide(id, acceptName));
    } else if (game.topView()) await game.closeViews();
    else if (await fight()) story.push('fight');
  }
  throw new Error(`${GuideId[goal]} has not come: ${story}`);
}
/** The steps seen of each guide. */
const followed = new Map<GuideId, number[]>();

/** Plays on up to the moment at which this step begins. */
async function playToStep(guide: GuideId, step: number): Promise<void> {
  await playTo(guide);
  for (let turn = 0; !isAt(step); turn++) {
    expect(turn, `stuck at ${GuideControll.getCurrStep()?.stepId}: ${game.texts()}`).toBeLessThan(100);
    await game.obeyGuide();
    await game.pass(500);
  }
}

/** Every enemy of the campaign is as weak as the first one. */
function weakenEnemies(): void {
  const { mons } = tables.MainLineCfg.get(FIRST_STAGE)!;
  for (const stage of tables.MainLineCfg.values()) {
    const own = stage.mons;
    stage.mons = mons;
    onTestFinished(() => void Object.assign(stage, { mons: own }));
  }
}

it('leaves a beginner a fight after each lesson of the first chapters, and refuses no tap', async () => {
  weakenEnemies();
  const story = await playTo(GuideId.PSP);

  const opening = ['ChangeName', 'GuideTalk', 'BattleHandle'];
  const first = [...opening, 'fight', 'fight', 'SummonHero', 'fight', 'Template'];
  expect(story.slice(0, first.length)).toEqual(first);
  const lessons = story.slice(opening.length).filter(event => event !== 'fight');
  expect(lessons.filter((lesson, i) => lessons.indexOf(lesson) < i)).toEqual([]);
  for (const [i, event] of story.entries())
    if (i > opening.length) expect([event, story[i - 1]], story.join()).toContain('fight');
  expect(lessons).toEqual(expect.arrayContaining(['HeroHandle', 'HangUpGift', 'TeamFight', 'FastExp', 'HeroLvUp']));
  expect(lessons).toEqual(expect.arrayContaining(['Market', 'OnlineGift', 'Vip', 'DailyTask', 'Sign']));
  for (const [id, steps] of followed) expect(steps, GuideId[id]).toContain(game.lastStepOf(id));
  expect(game.toasts).toEqual([]);
});

it('teaches a player who skips every battle, too', async () => {
  weakenEnemies();
  await playTo(GuideId.SummonHero);
  await game.followGuide(GuideId.SummonHero);
  BattleSetData.mapBattleSkip[BattleType.Main] = true;
  const story = await playTo(GuideId.HeroLvUp);
  const lessons = ['Template', 'PassGift', 'HeroHandle', 'HangUpGift', 'TeamFight', 'FastExp'];
  expect(story).toEqual([...lessons.flatMap(lesson => ['fight', lesson]), 'fight']);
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
] as const)('does not repeat %s after a reload, once its action is done', async (name, offset) => {
  await playToStep(GuideId[name], GuideStepBeginId[name] + offset);
  await game.pass(100);
  await game.enterAs();
  await game.pass(3000);
  expect([GuideData.isGuideIdFinsh(GuideId[name]), GuideControll.isGuideStep(GuideId[name])]).toEqual([true, false]);
});

it.each([
  ['Template', 15],
  ['HeroHandle', 70],
] as const)('does not repeat %s when the game is closed before the answer to its action', async (name, offset) => {
  await playToStep(GuideId[name], GuideStepBeginId[name] + offset);
  await game.until(game.isAsking);
  await game.obeyGuide();
  await game.enterAs();
  await game.pass(3000);
  expect(GuideControll.isGuideStep(GuideId[name])).toBe(false);
});

it('leads into the first fight also when the game was closed between the saved line-up and the fight', async () => {
  // The second time, nobody is left to place.
  for (let turn = 0; turn < 2; turn++) {
    await playToStep(GuideId.BattleHandle, GuideStepBeginId.BattleHandle + 40);
    await game.until(game.isAsking);
    await game.obeyGuide();
    await game.enterAs();
  }
  expect(await game.followGuide(GuideId.BattleHandle)).toContain(game.lastStepOf(GuideId.BattleHandle));
});

it('leaves a fight before the next lesson, also when a refused claim has ended the last one', async () => {
  const due: number[] = [GuideId.OnlineGift, GuideId.Vip];
  guideOf(game.me()).largeGuide = [...tables.GuideCfg.keys()].map(Number).filter(id => !due.includes(id));
  campaignOf(game.me()).mainLineId = stageId(2, 2);
  await game.enterAs();
  await playToStep(GuideId.OnlineGift, GuideStepBeginId.OnlineGift + 5);
  game.refuseNext(ProtoDef.OnlineRewardReq);
  await game.obeyGuide();
  await game.pass(3000);
  expect([GuideData.curGuideId, GuideControll.isGuiding]).toEqual([GuideId.Vip, false]);
});

it('does not offer the present of the market again when it was taken, but the answer was lost', async () => {
  guideOf(game.me()).largeGuide = [...tables.GuideCfg.keys()].map(Number).filter(id => id !== GuideId.Market);
  await game.setLevel(7);
  const promise = GuideStepBeginId.Market + 15;
  const present = GuideStepBeginId.Market + 20;
  await playToStep(GuideId.Market, present);
  await game.loseAnswer(ProtoDef.onShopBuyGoodsReq, () => game.obeyGuide());
  await game.enterAs();
  const steps = await game.followGuide(GuideId.Market);
  expect(steps).not.toContain(promise);
  expect(steps).not.toContain(present);
  expect(steps).toContain(game.lastStepOf(GuideId.Market));
});

it('charges nothing for the present of the market when the connection breaks during the words before it', async () => {
  guideOf(game.me()).largeGuide = [...tables.GuideCfg.keys()].map(Number).filter(id => id !== GuideId.Market);
  await game.setLevel(7);
  await playToStep(GuideId.Market, GuideStepBeginId.Market + 15);
  await game.until(game.isAsking);
  const before = game.owned(diamonds(0));
  game.server.game.drop();
  await game.obeyGuide();
  await game.followGuide(GuideId.Market);
  game.expectError(CONNECTION_ENDED);
  expect(game.owned(diamonds(0))).toBe(before);
});

it.each([
  { lesson: 'SummonHero', offset: 15, request: ProtoDef.SummonHighHero },
  { lesson: 'FastExp', offset: 20, request: ProtoDef.AdventureBuyResp },
] as const)(
  '$lesson costs no diamonds when the answer to what was free is lost',
  async ({ lesson, offset, request }) => {
    guideOf(game.me()).largeGuide = [...tables.GuideCfg.keys()].map(Number).filter(id => id !== GuideId[lesson]);
    campaignOf(game.me()).mainLineId = stageId(1, 4);
    await game.setLevel(6);
    await playToStep(GuideId[lesson], GuideStepBeginId[lesson] + offset);
    await game.until(game.isAsking);
    // The next summon costs diamonds, and doesn't ask.
    await game.setGoods(prop(Item.HighTicket, 0));
    MatrixData.NoDiaTips = true;
    await game.loseAnswer(request, async () => {
      await game.obeyGuide();
      await game.until(() => game.sent(request).length);
    });
    await game.followGuide(GuideId[lesson]);
    expect(game.sent(request)).toHaveLength(1);
  },
);

it.each([
  ['BattleHandle', 45],
  ['TeamFight', 35],
] as const)('finishes %s when the battle ends during its words', async (name, offset) => {
  await playToStep(GuideId[name], GuideStepBeginId[name] + offset);
  await game.skipBattle();
  await game.followGuide(GuideId[name]);
  expect(guideOf(game.me()).largeGuide).toContain(GuideId[name]);
});

it.each([
  ['BattleHandle', 46, 'BattleView'],
  ['BattleHandle', 50, 'BattleResult'],
  ['TeamFight', 40, 'BattleView'],
] as const)('%s waits for the player at step %i, over the %s', async (name, offset, view) => {
  await playToStep(GuideId[name], GuideStepBeginId[name] + offset);
  await game.pass(40_000);
  expect([game.topView(), isAt(GuideStepBeginId[name] + offset)]).toEqual([view, true]);
  await game.followGuide(GuideId[name]);
  expect(guideOf(game.me()).largeGuide).toContain(GuideId[name]);
});

it('lets a battle go on whose lesson can not be followed', async () => {
  await playToStep(GuideId.BattleHandle, GuideStepBeginId.BattleHandle + 45);
  BattleStudio.battleView!.uiLayer!.speedNode.visible = false;
  await game.until(() => game.topView() === 'BattleResult', 60_000);
});

it('shows the pieces to a player who left the bag on another tab', async () => {
  await playTo(GuideId.Template);
  GuideControll.guideFinish();
  await game.tap('背包');
  await game.tap('道具');
  await game.tap('主城');
  GuideControll.checkGuide();
  expect(await game.followGuide(GuideId.Template)).toContain(GuideStepBeginId.Template + 30);
});

it('goes on with the next lesson when a fight brings no new level, but the notice of a finished task', async () => {
  await playTo(GuideId.HeroHandle);
  await game.followGuide(GuideId.HeroHandle);
  // The lesson leaves the player where more gear is ready.
  await game.tap('一键穿戴');
  await game.giveGoods({ attr: RoleAttrEnum.Exp, id: 0, num: tables.RoleUpCfg.get(RoleData.level)!.exp });
  await game.see('LevelRewardView');
  await game.closeViews();
  await fight();
  expect(game.topView()).toBeUndefined();
  expect(GuideControll.isGuideStep(GuideId.HangUpGift)).toBe(true);
});

it('stays on the page on which a lesson is skipped, and goes on after the next fight', async () => {
  await playToStep(GuideId.SummonHero, GuideStepBeginId.SummonHero + 15);
  await game.tap(SKIP);
  await game.pass(3000);
  expect([game.topView(), GuideControll.isGuiding]).toEqual(['MatrixView', false]);
  await game.closeViews();
  await game.pass(3000);
  expect(GuideControll.isGuiding).toBe(false);
  await fight();
  await game.until(() => GuideControll.isGuideStep(GuideId.Template));
});

it('lets a player go whose next summon would cost diamonds', async () => {
  await playToStep(GuideId.SummonHero, GuideStepBeginId.SummonHero + 30);
  await game.setGoods(prop(Item.CommonTicket, 0));
  MatrixData.nFreeCount = 0;
  await game.obeyGuide();
  await game.pass(8000);
  expect([game.topView(), game.isAsking(), GuideControll.isGuiding]).toEqual(['MatrixView', false, false]);
});

it('gives no lesson about what the player has done alone', async () => {
  /** Opens something by these taps, takes what it offers, and closes what follows. */
  const take = async (...taps: string[]): Promise<void> => {
    for (const name of taps) await game.tap(name);
    for (await game.pass(3000); game.topView(); await game.pass(1000)) await game.closeViews();
  };
  await playTo(GuideId.SummonHero);
  await game.followGuide(GuideId.SummonHero);
  await game.skipTime(300);
  await take('战役', 'rewardBox');
  await take('背包', '碎片', 'PieceItem', '合成');
  await take('英雄', 'HeroBagItem', ...Array(GuideData.guidedHeroLevel).fill('升级'), '装备', '一键穿戴');
  weakenEnemies();
  const lessons = await playTo(GuideId.EquipCompose);
  expect(lessons).toContain('PassGift');
  for (const known of ['Template', 'HangUpGift', 'HeroHandle', 'HeroLvUp']) expect(lessons).not.toContain(known);
});

describe('without the first guides', () => {
  async function skipGuides(): Promise<void> {
    const open = [GuideId.FailUpgrade, GuideId.Market];
    guideOf(game.me()).largeGuide = [...tables.GuideCfg.keys()].map(Number).filter(id => !open.includes(id));
    await game.enterAs();
    await game.pass(2000);
  }

  async function prepareFight(): Promise<void> {
    await game.tap('战役');
    await game.tap('挑战');
    await game.tap('挑战', 'HangUpSureView');
  }

  async function openFormation(): Promise<void> {
    await skipGuides();
    await prepareFight();
  }

  async function loseFight(): Promise<void> {
    const stage = tables.MainLineCfg.get(FIRST_STAGE)!;
    const { mons } = stage;
    stage.mons = tables.MainLineCfg.get(stageId(3, 1))!.mons;
    onTestFinished(() => void Object.assign(stage, { mons }));
    await game.tap('BattleSetItem');
    await game.tap('btnFight');
    await game.skipBattle();
  }

  async function loseFirstStage(): Promise<void> {
    await openFormation();
    await loseFight();
  }

  it('leads from a defeat to a hero of the formation', async () => {
    await loseFirstStage();
    const first = GuideStepBeginId.FailUpgrade;
    expect(await game.followGuide(GuideId.FailUpgrade)).toEqual([first, first + 5, first + 10, first + 15]);
    expect(game.topView()).toBe('HeroMainView');
  });

  it('takes a tap beside the words about a defeat for the words, and the next one for the defeat', async () => {
    await loseFirstStage();
    await game.see('点击继续');
    await game.pass(2000);
    const touch = async () => {
      game.tapAt({ x: 4, y: 300 });
      await game.pass(2000);
      return [game.topView(), GuideControll.isGBatFail(), game.sees('点击继续')];
    };
    expect(await touch()).toEqual(['BattleResult', true, false]);
    expect(await touch()).toEqual([undefined, false, false]);
  });

  it('comforts only after the first defeat', async () => {
    await loseFirstStage();
    await game.see('点击继续');
    await game.tap('英雄升级', 'BattleResult');
    await prepareFight();
    await game.tap('btnFight');
    await game.skipBattle();
    expect([game.topView(), game.sees('btn_sure'), game.sees('点击继续')]).toEqual(['BattleResult', true, false]);
  });

  it('says nothing about a defeat that was closed before the progress came', async () => {
    await openFormation();
    game.delay(ProtoDef.onGuideStep, 4000);
    await loseFight();
    await game.tap('确定', 'BattleResult');
    await game.pass(5000);
    expect([game.topView(), GuideControll.isGuiding]).toEqual([undefined, false]);
  });

  it('shows the defeat first where another guide is due', async () => {
    SevenLoginData.popPanel = true;
    await openFormation();
    RoleData.level = C.GuideCfg[GuideId.Market]!.start;
    await loseFight();
    await game.see('点击继续');
    expect([game.topView(), GuideControll.isGuideStep(GuideId.FailUpgrade)]).toEqual(['BattleResult', true]);
    await game.tap('点击继续');
    await game.pass(1000);
    await game.tap('确定', 'BattleResult');
    await game.until(() => GuideControll.isGuideStep(GuideId.Market));
  });

  it.each([
    ['leaves', () => game.tap('确定', 'BattleResult')],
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
