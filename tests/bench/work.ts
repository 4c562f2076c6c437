import type { Page } from 'playwright-core';

/**
 * Fixed work in plain JavaScript, which times are judged by: it takes longer on a slow or busy machine, as the game does.
 * It builds, copies and places a tree of 780 nodes. Returns the milliseconds of each turn. It also runs in pages, so it
 * may use nothing from outside.
 */
export function work(turns: number): number[] {
  interface Branch {
    name: string;
    width: number;
    children: Branch[];
  }
  const grow = (name: string, depth: number): Branch => {
    const children = Array.from({ length: depth && 5 }, (_, i) => grow(`${name}/${i}`, depth - 1));
    return { name, width: name.length, children };
  };
  return Array.from({ length: turns }, () => {
    const start = performance.now();
    const places = new Map<string, number>();
    const place = ({ name, width, children }: Branch, left: number): number => {
      places.set(name, left);
      return children.reduce((right, child) => place(child, right), left + width);
    };
    place(JSON.parse(JSON.stringify(grow('screen', 4))), 0);
    [...places].sort(([a], [b]) => (a < b ? 1 : -1));
    return performance.now() - start;
  });
}

/** Milliseconds of processor time that a page's script takes while something runs. */
export async function scriptTime(page: Page, run: () => Promise<unknown>): Promise<number> {
  const session = await page.context().newCDPSession(page);
  await session.send('Performance.enable', { timeDomain: 'threadTicks' });
  const read = async () => {
    const { metrics } = await session.send('Performance.getMetrics');
    return metrics.find(({ name }) => name === 'ScriptDuration')!.value * 1000;
  };
  const before = await read();
  await run();
  const time = (await read()) - before;
  await session.detach();
  return time;
}

/**
 * Times in a page, each taken beside that of the fixed work. Of several turns the shortest stay, on both sides: what else
 * runs on the machine only makes one longer.
 */
export class PageTimes {
  private readonly shortest = new Map<string, { ours: number; fixedWork: number }>();

  /** Measures the fixed work now, so the game must be at rest. */
  async add(page: Page, name: string, ours: number): Promise<void> {
    // In a task of its own: what tools call in a page does not count as its script.
    const inTask = `new Promise(done => setTimeout(() => done((${work})(20))))`;
    const fixedWork = await scriptTime(page, () => page.evaluate(inTask));
    const before = this.shortest.get(name) ?? { ours, fixedWork };
    this.shortest.set(name, { ours: Math.min(ours, before.ours), fixedWork: Math.min(fixedWork, before.fixedWork) });
  }

  /** The longest first. */
  get all(): { name: string; ours: number }[] {
    return [...this.shortest].map(([name, { ours }]) => ({ name, ours })).sort((a, b) => b.ours - a.ours);
  }

  /**
   * The upper quartile of the fixed work. On a shared core it takes twice as long at some moments as at others, and the
   * game's longest times, which are judged, mostly come from the slow ones.
   */
  get reference(): number {
    const times = [...this.shortest.values()].map(({ fixedWork }) => fixedWork).sort((a, b) => a - b);
    return times[Math.floor(times.length * 0.75)];
  }
}
