import { BattleStudio } from '#app/battle/play/BattleStudio';
import { ViewMgr } from '#core/view/ViewMgr';
import { clock } from '#engine';
import { until } from '#engine/three/fixture';
import { BattleType } from '#enums/battle';
import { ProtoDef } from '#enums/ProtoDef';
import { Fight } from '../../server/game/fight/Fight';
import { serveBattles } from '../battlefield';
import buildForTests from '../buildForTests';
import { openBattle } from '../openBattle';
import { Player } from '../Player';
import { campOf, fight } from '../sampleFights';
import { startServer } from '../startServer';
import { type Frame, noteFrames, watchFrames } from './frames';
import { median, type Row, time } from './row';
import { PageTimes, scriptTime, work } from './work';

const STEP = 1000 / 60;
const STEPS = 1800;
const SECONDS = 15;
/** Of preparing a battle whose files are there. */
const TURNS = 3;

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

/** The same in a browser with the whole screen, and what it takes to prepare a battle with cached files. */
async function watch(drawsEveryFrame: boolean): Promise<{ early: Frame[]; late: Frame[]; preparing: PageTimes }> {
  await buildForTests();
  const server = await startServer();
  const player = await Player.join({ drawsEveryFrame, server, prepare: noteFrames, query: 'openId=idle&gm=0' });
  try {
    await player.enterGame();
    const who = server.game.everybody().find(({ connection }) => connection?.isOpen)!;
    const own = { ...campOf(5), player: { r: who.rid, n: 'Ann', h: 10001, l: 1, v: 0 } };
    const report = { c: 0, f: BattleType.Tower, t: 1, o: 1, s: [], x: [], ...new Fight(own, campOf(6), 5).run(15) };
    const begin = async () => {
      const time = await scriptTime(player.page, async () => {
        who.push(ProtoDef.FightResult, report);
        // On the curtain, while it is closed.
        await player.see('progress');
        await player.miss('progress');
      });
      await player.miss('LoadResView');
      return time;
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
    const preparing = new PageTimes();
    // Where only sizes are judged, times are not needed.
    for (let turn = 0; drawsEveryFrame && turn < TURNS; turn++) {
      const time = await begin();
      await end();
      await preparing.add(player.page, 'battle', time);
    }
    return { early, late, preparing };
  } finally {
    await player.close();
    await server.stop();
  }
}

/** What battles cost. */
export async function measure(drawsEveryFrame: boolean): Promise<Row[]> {
  const times = await steps();
  const fixedWork = median(work(20));
  const { early, late, preparing } = await watch(drawsEveryFrame);
  const busy = late.filter(({ uploads, letters }) => uploads && !letters).length;
  return [
    {
      what: 'a step of a battle of 12 heroes and 2 totems',
      ours: median(times),
      reference: fixedWork,
      unit: 'ms',
      limit: { times: 0.15 },
    },
    {
      what: 'its drawings in a frame',
      ours: Math.max(...[...early, ...late].map(({ draws }) => draws)),
      unit: '',
      limit: { most: 60 },
    },
    { what: 'its frames with new textures and no new text', ours: busy, unit: '', limit: { most: 0 } },
    ...preparing.all.map(({ ours }) => ({
      what: 'script that prepares a battle whose files are there',
      ours,
      reference: preparing.reference,
      unit: 'ms',
      limit: { times: 4 },
    })),
  ];
}
