import type { Page } from 'playwright-core';
import { EFuncType } from '#enums/EFuncType';
import { MainBtnType } from '#enums/MainEnums';
import { Server } from '../../server/Server';
import buildForTests from '../buildForTests';
import { Player } from '../Player';
import { median, type Row } from './row';
import { workTime } from './work';

/** The pages and functions that players open most. */
const PAGES = [MainBtnType.Hero, MainBtnType.Battle, MainBtnType.Bag, MainBtnType.Faction];
const FUNCTIONS = [
  EFuncType.Shop,
  EFuncType.FZ_ZhaoHuan,
  EFuncType.EquipCompose,
  EFuncType.Tower,
  EFuncType.JJC,
  EFuncType.DailyTasks,
  EFuncType.Mail,
  EFuncType.Friend_Parent,
  EFuncType.WorldChatLook,
  EFuncType.Sign,
  EFuncType.Charge,
  EFuncType.Vip,
  EFuncType.Daily,
  EFuncType.Totem,
  EFuncType.FZ_HeCheng,
  EFuncType.WorldBoss,
];
const SHOWN_MS = 1500;

/** An event of Chromium's trace: times are in microseconds, `tdur` is the thread's own. */
interface TraceEvent {
  name: string;
  ph: string;
  pid: number;
  tid: number;
  ts: number;
  dur?: number;
  tdur?: number;
}

/** Runs something in a page, and returns the longest task of the page's thread, in milliseconds of its CPU time. */
async function longestTask(page: Page, run: () => Promise<unknown>): Promise<number> {
  const browser = await page.context().browser()!.newBrowserCDPSession();
  const events: TraceEvent[] = [];
  browser.on('Tracing.dataCollected', ({ value }) => events.push(...(value as unknown as TraceEvent[])));
  const traceConfig = { includedCategories: ['toplevel', 'blink.user_timing'], excludedCategories: ['*'] };
  await browser.send('Tracing.start', { traceConfig });
  const mark = 'the page that is measured';
  await page.evaluate(name => void performance.mark(name), mark);
  await run();
  const complete = new Promise(done => browser.once('Tracing.tracingComplete', done));
  await browser.send('Tracing.end');
  await complete;
  await browser.detach();
  const { pid, tid } = events.find(({ name }) => name === mark)!;
  const times = events.filter(event => event.pid === pid && event.tid === tid && event.name.endsWith('RunTask'));
  return Math.max(...times.map(({ tdur = 0 }) => tdur)) / 1000;
}

/** Of the entry and of each opening, over all tries: what else runs on the machine only makes a time longer. */
const shortest: number[] = [];
const fixedWork: number[] = [];

/** How long the game stands still while it is entered, and while its most used screens open for the first time. */
export async function measure(drawsEveryFrame: boolean): Promise<Row[]> {
  // Both rows are times.
  if (!drawsEveryFrame) return [];
  await buildForTests();
  const server = await Server.start({ root: 'dist/page' });
  server.faults.inject('game.getNotice', { reply: { code: 404 } });
  // Without graphics compositing, canvases would be copied by the page's own thread.
  const player = await Player.join({
    server,
    drawsEveryFrame: true,
    width: 390,
    height: 844,
    query: 'openId=tasks&gm=0',
  });
  const { page } = player;
  const measureNext = async (at: number, run: () => Promise<unknown>) => {
    shortest[at] = Math.min(shortest[at] ?? Number.POSITIVE_INFINITY, await longestTask(page, run));
    await page.evaluate('ViewMgr.close(true)');
    fixedWork.push(await workTime(page));
  };
  try {
    await player.see('btn_sure');
    // Log lines go to the browser's tools here, which players don't have open.
    await page.evaluate('GameConst.DEBUG = false');
    await measureNext(0, async () => {
      await player.enterGame();
      await player.rest(5000);
    });
    const acts = [
      ...[...PAGES, MainBtnType.City].map(btnType => `_R.notifyView('100000', { btnType: ${btnType} })`),
      ...FUNCTIONS.map(funId => `SDKUtils.sdkPushNotifion({ funId: ${funId} })`),
    ];
    for (const [i, act] of acts.entries()) {
      await measureNext(i + 1, async () => {
        await page.evaluate(act);
        await player.rest(SHOWN_MS);
      });
      await player.rest(SHOWN_MS / 3);
    }
    const [entering, ...openings] = shortest;
    console.log(fixedWork.map(x => x.toFixed(1)).join(' '), '|', shortest.map(x => x.toFixed(1)).join(' '));
    const reference = median(fixedWork);
    return [
      { what: 'longest task while the game is entered', ours: entering, reference, unit: 'ms', limit: { times: 5 } },
      {
        what: `longest task of the first openings of ${openings.length - 1} screens`,
        ours: Math.max(...openings),
        reference,
        unit: 'ms',
        // The goal is 25 ms: docs/loading-times.md tells what holds it back.
        limit: { times: 1 },
      },
    ];
  } finally {
    await player.close();
    await server.stop();
  }
}
