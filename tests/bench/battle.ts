import { BattleStudio } from '#app/battle/play/BattleStudio';
import { ViewMgr } from '#core/view/ViewMgr';
import { clock } from '#engine';
import { until } from '#engine/three/fixture';
import { BattleType } from '#enums/battle';
import { ProtoDef } from '#enums/ProtoDef';
import { Fight } from '../../server/game/fight/Fight';
import { Server } from '../../server/Server';
import { serveBattles } from '../battlefield';
import buildForTests from '../buildForTests';
import { openBattle } from '../openBattle';
import { Player } from '../Player';
import { campOf, fight } from '../sampleFights';
import { type Frame, noteFrames, watchFrames } from './frames';
import { median, type Row, time } from './row';

const STEP = 1000 / 60;
const STEPS = 1800;
const SECONDS = 15;
/** The curtain's fixed pause before it opens, in milliseconds. */
const REST = 500;

/** A battle of 12 heroes and 2 totems in Node.js: how long each of its steps takes. */
async function steps(): Promise<number[]> {
  // The missing pictures would flood the log.
  console.error = () => {};
  serveBattles();
  await openBattle(fight(5));
  await until(() => BattleStudio.battleView?.battScene?.unitList?.ownSide[5]?.isSeen === true);
  const times = Array.from({ length: STEPS }, () => time(() => clock.tick(STEP)));
  ViewMgr.close(true);
  return times;
}

interface Curtain {
  name: string;
  children: readonly { name: string; visible: boolean }[];
}

/** Runs in the page: measures how long the curtain stays closed. */
function timeCurtain(): Promise<number> {
  const { app } = (globalThis as unknown as { _R: { app: { topLayer: { children: readonly Curtain[] } } } })._R;
  const isClosed = () => {
    const curtain = app.topLayer.children.find(({ name }) => name === 'LoadResView');
    return curtain?.children.find(({ name }) => name === 'progress')?.visible ?? false;
  };
  let since = 0;
  return new Promise(done => {
    const look = (): void => {
      if (isClosed()) since ||= performance.now();
      else if (since) {
        done(performance.now() - since);
        return;
      }
      setTimeout(look, 5);
    };
    look();
  });
}

/** The same in a browser with the whole screen, and the preparation time of a battle with cached files. */
async function watch(drawsEveryFrame: boolean): Promise<{ early: Frame[]; late: Frame[]; wait: number }> {
  await buildForTests();
  const server = await Server.start({ root: 'dist/page' });
  const player = await Player.join({ drawsEveryFrame, server, prepare: noteFrames, query: 'openId=idle&gm=0' });
  try {
    await player.see('公告');
    await player.tapAt(5, 5);
    await player.enterGame();
    const who = server.game.everybody().find(({ connection }) => connection?.isOpen)!;
    const own = { ...campOf(5), player: { r: who.rid, n: 'Ann', h: 10001, l: 1, v: 0 } };
    const report = { c: 0, f: BattleType.Tower, t: 1, o: 1, s: [], x: [], ...new Fight(own, campOf(6), 5).run(15) };
    const begin = async () => {
      who.push(ProtoDef.FightResult, report);
      const wait = await player.page.evaluate(timeCurtain);
      await player.miss('LoadResView');
      return wait;
    };
    const end = async () => {
      await player.tap('img_skip');
      await player.tap('确定');
      await player.miss('img_skip');
    };
    await begin();
    // First-time uploads happen in these seconds.
    const early = await watchFrames(player.page, SECONDS);
    const late = await watchFrames(player.page, SECONDS);
    await end();
    const wait = await begin();
    await end();
    return { early, late, wait: Math.min(wait, await begin()) };
  } finally {
    await player.close();
    await server.stop();
  }
}

/** What battles cost. */
export async function measure(drawsEveryFrame: boolean): Promise<Row[]> {
  const times = await steps();
  const { early, late, wait } = await watch(drawsEveryFrame);
  const busy = late.filter(({ uploads, letters }) => uploads && !letters).length;
  const row = (what: string, ours: number, unit: string, most: number): Row => {
    return { what, ours, unit, limit: { most } };
  };
  return [
    row('a step of a battle of 12 heroes and 2 totems', median(times), 'ms', 1),
    row('its drawings in a frame', Math.max(...[...early, ...late].map(({ draws }) => draws)), '', 60),
    row('its frames with new textures and no new text', busy, '', 0),
    row('preparing a battle whose files are there', wait - REST, 'ms', 600),
  ];
}
