import { Channels, postAs } from '../../server/game/chat';
import buildForTests from '../buildForTests';
import { Player } from '../Player';
import type { Row } from './row';
import { scriptTime } from './work';

const BATCH = 100;
const BATCHES = 10;
/** Lines that arrive together, between two waits for the screen. */
const GROUP = 10;

/** Runs in the page. */
function countNodes(): number {
  interface Branch {
    children: readonly Branch[];
  }
  const count = ({ children }: Branch): number => children.reduce((all, child) => all + count(child), 1);
  return count((globalThis as unknown as { _R: { app: { root: Branch } } })._R.app.root);
}

/** With the chat window open, the last lines of a burst must cost what the early ones do. */
export async function measure(): Promise<Row[]> {
  await buildForTests();
  const player = await Player.join({ query: 'openId=burst&gm=0' });
  try {
    await player.see('公告');
    await player.tapAt(5, 5);
    await player.enterGame();
    await player.rest(3000);
    await player.page.evaluate('SDKUtils.sdkPushNotifion({ jumpId: 183001 })');
    await player.see('chatView');
    await player.rest(500);
    await player.tap('世界');

    const { computers } = player.server.game;
    const batches: { ms: number; nodes: number }[] = [];
    for (let first = 1; first <= BATCH * BATCHES; first += BATCH) {
      const ms = await scriptTime(player.page, async () => {
        for (let n = first; n < first + BATCH; n++) {
          const words = `第${n}条：有人一起下地宫吗`;
          postAs(computers[n % 10], Channels.World, words);
          if (n % GROUP === 0) await player.see(words);
        }
      });
      batches.push({ ms, nodes: await player.page.evaluate(countNodes) });
    }
    const [early, last] = [batches[1], batches.at(-1)!];
    return [
      {
        what: 'chat lines 901 to 1,000, lines 101 to 200',
        ours: last.ms,
        reference: early.ms,
        unit: 'ms',
        limit: { times: 1.3 },
      },
      {
        what: 'nodes after 1,000 chat lines, after 200',
        ours: last.nodes,
        reference: early.nodes,
        unit: 'nodes',
        limit: { times: 1.01 },
      },
    ];
  } finally {
    await player.close();
  }
}
