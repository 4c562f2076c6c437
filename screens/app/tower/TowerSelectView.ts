import { backdrop, caption, goldCaption, group, image, type Part, redDot, view } from '../../kit';

const entry = (n: number, title: number, lines: readonly string[], y: number): Part =>
  image(
    `contentImg${n}`,
    { src: `res/assets/tower/tower_item${n}.png`, width: 680, height: 340, x: 35, y, mouseEnabled: true },
    [
      goldCaption({ text: title, fontSize: 52, x: 42, y: 104 }),
      ...lines.map((text, i) => caption({ text, fontSize: 22, x: 44, y: 182 + 32 * i })),
      redDot(`redPoint${n}`, { right: 8, top: 8 }),
    ],
  );

export default view('app/view/tower/TowerSelectView', [
  backdrop('bg/tower_bg.jpg'),
  group('itemContent', { width: 750, height: 720, centerX: 0, centerY: 0 }, [
    entry(1, 1080006, ['强力试炼，精美奖励无限挑战'], 0),
    entry(2, 90131083, ['摘下每层的三颗星', '换取永恒商店的珍宝'], 380),
  ]),
]);
