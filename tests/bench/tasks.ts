import type { Page } from 'playwright-core';
import { EFuncType } from '#enums/EFuncType';
import { MainBtnType } from '#enums/MainEnums';
import buildForTests from '../buildForTests';
import { Player } from '../Player';
import { startServer } from '../startServer';
import type { Row } from './row';
import { PageTimes } from './work';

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

/** How long the game stands still while it is entered, and while its most used screens open for the first time. */
export async function measure(): Promise<Row[]> {
  await buildForTests();
  const server = await startServer();
  // Without graphics compositing, canvases would be copied by the page's own thread.
  const player = await Player.join({
    server,
    drawsEveryFrame: true,
    width: 390,
    height: 844,
    query: 'openId=tasks&gm=0',
  });
  const { page } = player;
  try {
    await player.see('btn_sure');
    // Log lines go to the browser's tools here, which players don't have open.
    await page.evaluate('GameConst.DEBUG = false');
    const entering = await longestTask(page, async () => {
      await player.enterGame();
      await player.rest(5000);
    });
    await page.evaluate('ViewMgr.close(true)');
    const openings = new PageTimes();
    const open = async (act: string) => {
      const opening = await longestTask(page, async () => {
        await page.evaluate(act);
        await player.rest(SHOWN_MS);
      });
      await page.evaluate('ViewMgr.close(true)');
      await openings.add(page, act, opening);
      await player.rest(SHOWN_MS / 3);
    };
    for (const btnType of [...PAGES, MainBtnType.City]) await open(`_R.notifyView('100000', { btnType: ${btnType} })`);
    for (const funId of FUNCTIONS) await open(`SDKUtils.sdkPushNotifion({ funId: ${funId} })`);
    const { all, reference } = openings;
    return [
      {
        what: 'longest task while the game is entered',
        ours: entering,
        reference,
        unit: 'ms',
        limit: { times: 12 },
      },
      {
        what: `longest task of the first openings of ${all.length - 1} screens`,
        ours: all[0].ours,
        reference,
        unit: 'ms',
        // The goal is 25 ms: docs/loading-times.md tells what holds it back.
        limit: { times: 5 },
      },
    ];
  } finally {
    await player.close();
    await server.stop();
  }
}
