import {
  backdrop,
  caption,
  FILL,
  fixedPage,
  frame,
  group,
  image,
  type Part,
  part,
  redDot,
  row,
  type Sample,
  sprite,
  view,
} from '../../kit';

const VIEWS = 'app/view/yuanZheng/';
const PICTURES = 'pack/yuanZheng/';
const CENTRED = { anchorX: 0.5, anchorY: 0.5, centerX: 0 };

/** The middle of each floor's isle. The path winds upwards, clear of the chat button at the right edge. */
const ISLES = [
  [145, 985],
  [345, 960],
  [560, 925],
  [565, 765],
  [350, 775],
  [148, 745],
  [165, 575],
  [370, 585],
  [570, 560],
  [550, 385],
  [345, 395],
  [148, 365],
  [118, 190],
  [290, 215],
  [530, 165],
];
/** The upper left corner and the size of each chest. */
const CHESTS = [
  [645, 720, 84],
  [10, 530, 84],
  [632, 335, 84],
  [252, 14, 84],
  [634, 190, 112],
];

/** Three dots between two isles. */
function segment([fromX, fromY]: number[], [toX, toY]: number[]): Part {
  const dots = [0.37, 0.5, 0.63].map(share =>
    image({
      src: `${PICTURES}dot.png`,
      x: Math.round(fromX + (toX - fromX) * share - 12),
      y: Math.round(fromY + (toY - fromY) * share - 8),
    }),
  );
  return group({}, dots);
}

const chest = ([x, y, size]: number[]): Part =>
  group({ x, y, width: size, height: size, mouseEnabled: true, pressed: true }, [
    image({ src: `${PICTURES}yuanZheng_box${size > 84 ? '' : 2}.png` }),
    redDot('', { right: 0, top: 6 }),
  ]);

const path = group('box_path', { ...CENTRED, width: 750, height: 1060, centerY: 0, visible: false }, [
  group(
    'box_dots',
    FILL,
    ISLES.slice(1).map((isle, i) => segment(ISLES[i], isle)),
  ),
  group(
    'box_levels',
    { ...FILL, mouseThrough: true },
    ISLES.map(([x, y]) => part(`${VIEWS}YuanZhengLevelView`, { x: x - 75, y: y - 75 })),
  ),
  group('box_chests', { ...FILL, mouseThrough: true }, CHESTS.map(chest)),
  group('box_arrow', { x: 145, y: 884, mouseEnabled: false }, [
    group({ x: -28, y: -30 }, [image('img_arrow', { src: `${PICTURES}arrow.png` })]),
    frame('namePlate', 'img_lastTip', { x: -70, y: -106, width: 140, height: 40, visible: false }, [
      caption({ text: '最后一关', fontSize: 20, color: 'gold', centerX: 0, centerY: -2 }),
    ]),
  ]),
]);

const entry = (name: string, picture: string, words: Part, visible = false): Part =>
  group(name, { width: 104, height: 114, mouseEnabled: true, pressed: true, visible }, [
    image({ src: `${PICTURES}${picture}.png`, centerX: 0 }),
    words,
  ]);
const WORDS = { fontSize: 20, centerX: 0, y: 82, maxWidth: 120 };

const prop = (text: number): Part =>
  group({ width: 121, height: 150, mouseEnabled: true }, [
    part('app/components/extend/ItemIcon', { mouseEnabled: false }),
    caption({ text, fontSize: 20, centerX: 0, y: 122 }),
  ]);

export default view(`${VIEWS}YuanZhengMainView`, [
  backdrop('bg/yuanZheng_bg1.jpg', 'img_bg', { centerY: 0 }),
  fixedPage({ height: 1060, centerY: -4 }, [path]),
  row('box_props', { left: 20, bottom: 130, visible: false }, [1100004, 1100005, 1100006].map(prop)),
  group('box_top', { left: 0, right: 0, top: 0, height: 90, mouseThrough: true }, [
    sprite('help', 'btn_help', { right: 20, y: 18, pressed: true, visible: false }),
  ]),
  group('box_cover', { ...FILL, visible: false }, [
    sprite('black', { ...FILL, alpha: 0.2, mouseEnabled: true }),
    image({ src: 'res/assets/aimages/bg/yuanZheng_isles.png', ...CENTRED, centerY: 0 }),
    part(`${VIEWS}YuanZhengDiffView`, 'com_diff', { centerX: 0, centerY: -10 }),
  ]),
  row('box_foot', { gap: 20, left: 20, bottom: 6, height: 114 }, [
    entry('btn_shop', 'shop', caption('lbl_shop', WORDS), true),
    entry('btn_assist', 'assist', caption({ ...WORDS, text: 1100025 })),
    entry('btn_rebirth', 'rebirth', caption({ ...WORDS, text: 1100026 })),
  ]),
]);

export const sample: Sample = { box_path: { visible: true }, lbl_shop: '远征商店' };
