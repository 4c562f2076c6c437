import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { BattleStudio } from '#app/battle/play/BattleStudio';
import { GuideData } from '#app/data/GuideData';
import { LoadResView } from '#app/view/battle/load/LoadResView';
import { GuideControll } from '#app/view/guide/GuideControll';
import { GuideView } from '#app/view/guide/GuideView';
import { stage } from '#engine';
import { hit } from '#engine/input/hit';
import { GuideId, GuideType } from '#enums/guide';
import { TEMPLE, timesOf } from '../server/game/features/clocks';
import { tables } from '../server/tables';
import { Refusal } from '../server/tables/errors';
import { CONNECTION_ENDED } from './quiet/errors';
import * as game from './quietGame';

game.useGame();

/** Longer than a guide may hold a player who can't follow it. */
const PATIENCE_MS = 10_000;
/** The login, the heartbeat and the guide's own reports. */
const SESSION = /^(connect|onLogin|onEnter|onHeartbeat|onTryLine|onRole|onGuideStep|GuideUploadStep)/;

let isRefusing = false;
const refuse = (on: boolean): void => {
  isRefusing = on;
};

/** What goes wrong behind a tap. */
const FAULTS = [
  { begin: () => refuse(true), end: () => refuse(false) },
  { begin: () => game.delay('all', Infinity), end: () => game.delay('all', 0) },
  { begin: () => game.server.game.drop(), end: () => {} },
];

/** Whether the guide takes the taps at most places of the screen. */
function isHeld(): boolean {
  const { width, height } = stage;
  const parts = [0.1, 0.3, 0.5, 0.7, 0.9];
  const places = parts.flatMap(x => parts.map(y => ({ x: x * width, y: y * height })));
  const taken = places.filter(place => GuideView.guideView?.contains(hit(stage, place)));
  return taken.length > places.length / 2;
}

const place = (): string =>
  `${GuideControll.getCurrStep()?.stepId} (step ${GuideControll.stepIndex}) in ${game.topView()}`;

/** A battle is shown, and not only loading. */
const isFighting = (): boolean =>
  game.topView() === 'BattleView' && Boolean(BattleStudio.battleView) && !LoadResView.loadView?.isShow;

/** Waits until the guide asks for something. False when it has ended, or lets the player go. */
async function isAsked(id: GuideId): Promise<boolean> {
  for (let waited = 0; waited < PATIENCE_MS; waited += 500) {
    if (!GuideControll.isGuideStep(id)) return false;
    if (isFighting() && !GuideView.isSpeaking) BattleStudio.close();
    else if (game.topView() === 'CallRareHeroShow') await game.tap('img_bg', 'CallRareHeroShow');
    else if (game.isAsking()) return true;
    await game.pass(500);
  }
  expect(isHeld(), `held at ${place()}`).toBe(false);
  return false;
}

/**
 * Follows a guide until it ends, and runs `disturb` before the first tap of each step that was not `tried`. It may
 * return what to do after the tap.
 */
async function follow(id: GuideId, tried: Set<string>, disturb: () => Promise<unknown>, end = () => {}): Promise<void> {
  await game.closeViews();
  // What an earlier tap has requested may be awaited so long.
  await game.pass(10_000);
  GuideControll.toGuide(id);
  for (let taps = 0, last = ''; await isAsked(id); ) {
    const step = place();
    taps = step === last ? taps + 1 : 0;
    expect(taps, `stays at ${step}`).toBeLessThan(12);
    last = step;
    if (!tried.has(step)) await disturb();
    tried.add(step);
    await game.obeyGuide();
    await game.pass(1000);
    end();
  }
}

/** Follows a guide again and again, until it comes to its end, or leads to no new step. */
async function followAll(id: GuideId, disturb: () => Promise<unknown>, end?: () => void): Promise<void> {
  const tried = new Set<string>();
  const goOn = vi.spyOn(GuideControll, 'checkNextGuide');
  for (let known = -1; known < tried.size && !goOn.mock.calls.length; ) {
    known = tried.size;
    await follow(id, tried, disturb, end);
  }
  goOn.mockRestore();
  game.takeErrors(CONNECTION_ENDED);
  expect(tried.size).toBeGreaterThan(0);
}

// The temple is open then.
beforeAll(() => game.setTime(timesOf(TEMPLE, game.server.game.now).opens));
beforeEach(() => {
  // Every guide may start.
  vi.spyOn(GuideData, 'isCanGuide').mockReturnValue(true);
  vi.spyOn(game.server.game.faults, 'take').mockImplementation(name =>
    isRefusing && !SESSION.test(name) ? { refuse: Refusal.Failed } : {},
  );
});

const forced = [...tables.GuideCfg.values()].filter(({ guideType }) => guideType === GuideType.Force);
const guides = forced.map(({ id }) => [GuideId[id], id] as const);

test.each(guides)('the guide %s lets the player go after a refusal, silence and a lost connection', async (_, id) => {
  for (const { begin, end } of FAULTS) await followAll(id, async () => begin(), end);
});

test.each(guides)('the guide %s waits for a player who takes their time', async (_, id) => {
  await followAll(id, async () => {
    const step = place();
    // Words over a battle go on by themselves.
    const isWaiting = !(isFighting() && GuideView.isSpeaking);
    await game.pass(PATIENCE_MS);
    if (isWaiting) expect(place()).toBe(step);
  });
});
