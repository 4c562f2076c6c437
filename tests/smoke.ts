import build from '../build/build';
import { Player } from './Player';

const PICTURES = 'dist/smoke';

/** The stations of the road that exists, each reached by tapping. */
const ROAD: [station: string, walk: (player: Player) => Promise<unknown>][] = [
  ['start screen', player => player.see('btn_sure')],
  [
    'notice board',
    async player => {
      await player.see('公告');
      await player.tapAt(5, 5);
      await player.miss('公告');
    },
  ],
  [
    'server list',
    async player => {
      await player.tap('img_server');
      await player.see('lbl_state');
      await player.tapAt(5, 5);
    },
  ],
  [
    'main screen',
    async player => {
      await player.tap('btn_sure');
      await player.see('主城');
      await player.miss('lbl_progress');
    },
  ],
];

/** npm run smoke: plays the built game in a real browser and fails on anything that the page complains about. */
export default async function smoke(): Promise<void> {
  await build();
  const player = await Player.join();
  try {
    let last = performance.now();
    for (const [station, walk] of ROAD) {
      await walk(player);
      const now = performance.now();
      console.log(`${station.padEnd(16)}${String(Math.round(now - last)).padStart(7)} ms`);
      await player.photograph(`${PICTURES}/${station.replaceAll(' ', '-')}.png`);
      last = performance.now();
    }
    if (player.errors.length) throw new Error(`the page complained:\n${player.errors.join('\n')}`);
  } finally {
    await player.close();
  }
}
