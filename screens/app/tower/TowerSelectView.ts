import { backdrop, caption, goldCaption, group, image, type Part, redDot, view } from '../../kit';

const entry = (n: number, title: number, lines: readonly string[], x: number): Part =>
  image(
    `contentImg${n}`,
    { src: `res/assets/tower/tower_item${n}.png`, width: 350, height: 900, x, mouseEnabled: true },
    [
      goldCaption({ text: title, fontSize: 50, centerX: 0, y: 730 }),
      ...lines.map((text, i) => caption({ text, fontSize: 22, centerX: 0, y: 802 + 32 * i })),
      redDot(`redPoint${n}`, { right: 8, top: 8 }),
    ],
  );

/** The two towers side by side. */
export default view('app/view/tower/TowerSelectView', [
  backdrop('bg/tower_bg.jpg'),
  group('itemContent', { width: 750, height: 900, centerX: 0, centerY: 20 }, [
    entry(1, 1080006, ['强力试炼', '精美奖励无限挑战'], 18),
    entry(2, 90131083, ['摘下每层的三颗星', '换取永恒商店的珍宝'], 382),
  ]),
]);
