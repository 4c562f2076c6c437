import '#app/main';
import { MemoryMgr } from '#app/manager/MemoryMgr';
import { R } from '#core/R';
import { ViewInfo } from '#core/view/ViewInfo';
import { ViewMgr } from '#core/view/ViewMgr';
import { clock, resources, stage } from '#engine';
import { downloads } from '#engine/load/downloads';
import type { Named } from '../allScreens';
import { countLiveObjects } from '../countLiveObjects';
import { openings } from '../openings';
import { time } from './row';

// The game's views, with a driver that opens every screen. It moves the clock itself, faster than real time.

const STEP = 1000 / 60;
/** Longer than the memory manager keeps a picture that was just used. */
const REST_MS = 11_000;
const SAMPLES = 6;

const nextTask = () => new Promise(resolve => setTimeout(resolve));

/** Lets game time pass, and waits for the files that are requested meanwhile. */
async function pass(ms: number): Promise<void> {
  for (let left = ms; left > 0; left -= 250) {
    clock.tick(250);
    do await nextTask();
    while (downloads.count);
  }
}

/** Opens a screen. Returns the milliseconds of script up to the end of its first drawing. */
function open(address: string, data: unknown): number {
  return time(() => {
    ViewMgr.popView(new ViewInfo(address, data));
    clock.tick(STEP);
    stage.render();
  });
}

async function leave(): Promise<void> {
  await pass(750);
  stage.render();
  ViewMgr.close(true);
  await pass(250);
}

/** The lowest of several counts: the server's notices and pop-ups come and go at any time. */
async function countAtRest() {
  const samples: Record<string, number>[] = [];
  while (samples.length < SAMPLES) {
    ViewMgr.close(true);
    await pass(REST_MS);
    samples.push(countLiveObjects());
  }
  const least = (kind: string) => Math.min(...samples.map(sample => sample[kind]));
  return { nodes: least('nodes'), timers: least('timers'), observers: least('observers') };
}

export const driver = {
  /** Visits every screen. The counts are taken at rest afterwards. */
  async tour(screens: readonly Named[]) {
    // The main screen moves by itself, and would be counted.
    R.app.removeAll();
    R.app.menu = null;
    const times: number[] = [];
    for (const { name, address } of screens) {
      times.push(open(address, openings()[name]?.()));
      await leave();
    }
    return { times, counts: await countAtRest() };
  },

  /** Opens a screen in a task of its own, which does not make its data. */
  open({ name, address }: Named) {
    const data = openings()[name]?.();
    return new Promise(done => setTimeout(() => done(open(address, data))));
  },
  leave,

  /** Graphics memory in bytes after the release that follows the last window's closing, and the threshold for it. */
  release() {
    MemoryMgr.clearUiTime = 0;
    MemoryMgr.destroyUi();
    return { used: resources.graphics, threshold: MemoryMgr.gpuLimit };
  },
};

Object.assign(globalThis, { driver });
