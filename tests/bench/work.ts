import type { Page } from 'playwright-core';
import { median } from './row';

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

/** Times in a page, each taken beside that of the fixed work. */
export class PageTimes {
  private readonly times = new Map<string, number[]>();
  private readonly fixedWork: number[] = [];

  /** Measures the fixed work now, so the game must be at rest. */
  async add(page: Page, name: string, ours: number): Promise<void> {
    // In a task of its own: what tools call in a page does not count as its script.
    const inTask = `new Promise(done => setTimeout(() => done((${work})(20))))`;
    this.fixedWork.push(await scriptTime(page, () => page.evaluate(inTask)));
    this.times.set(name, [...(this.times.get(name) ?? []), ours]);
  }

  /** The median of each, the longest first. */
  get all(): { name: string; ours: number }[] {
    return [...this.times].map(([name, times]) => ({ name, ours: median(times) })).sort((a, b) => b.ours - a.ours);
  }

  get reference(): number {
    return median(this.fixedWork);
  }
}
