import { backdrop, caption, goldCaption, group, image, type Part, redDot, view } from '../../kit';

/** The bar with the back button. */
const FOOT = 112;

/** A tower's card reaches behind the bar at the foot on any stage: its last row continues below it. */
const entry = (n: number, title: number, lines: readonly string[], x: number): Part =>
  group(`contentImg${n}`, { width: 350, top: 0, bottom: 0, x, mouseEnabled: true }, [
    image({ src: `res/assets/tower/tower_item${n}.png`, slice: '1459,0,0,0', width: 350, height: 2000 }),
    image({ src: 'res/assets/tower/tower_foot.png', width: 350, height: 400, bottom: 0 }),
    goldCaption({ text: title, fontSize: 56, centerX: 0, bottom: 118 }),
    ...lines.map((text, i) => caption({ text, fontSize: 26, centerX: 0, bottom: 70 - 36 * i })),
    redDot(`redPoint${n}`, { right: 8, top: 8 }),
  ]);

/** The two towers side by side. */
export default view('app/view/tower/TowerSelectView', [
  backdrop('bg/tower_bg.jpg'),
  group('itemContent', { width: 750, centerX: 0, top: 24, bottom: FOOT }, [
    entry(1, 1080006, ['强力试炼', '精美奖励无限挑战'], 18),
    entry(2, 90131083, ['摘下每层的三颗星', '换取永恒商店的珍宝'], 382),
  ]),
]);
