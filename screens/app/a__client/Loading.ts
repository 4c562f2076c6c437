import { FEET, NOTICE_Y, TRAVELLER } from '#formats/startPicture';
import {
  bar,
  button,
  COVERS,
  caption,
  checkBox,
  frame,
  group,
  image,
  input,
  label,
  note,
  type Sample,
  view,
} from '../../kit';

/** The server choice and the start button. */
const server = group('node_server', { width: 750, height: 388, left: 0, bottom: 108 }, [
  group('box_account', { width: 460, height: 50, centerX: 0, y: 60 }, [
    caption({ text: '账号:', centerY: 0 }),
    input('edit_account', { width: 370, right: 0 }),
  ]),
  // Code makes the bar translucent, but not its content.
  frame('inset', 'img_server', { width: 460, height: 56, centerX: 0, y: 132 }),
  group({ width: 460, height: 56, centerX: 0, y: 132 }, [
    image('img_point', { src: 'pack/a__launch/ld_point1.png', left: 22, centerY: 0 }),
    label('lbl_server', { left: 52, centerY: 0, maxWidth: 262 }),
    label({ text: '选择服务器', fontSize: 22, color: 'gold', right: 22, centerY: 0 }),
  ]),
  button('btn_sure', { text: '开始游戏', color: 'yellow', big: true, width: 300, height: 96, centerX: 0, y: 212 }),
  group('box_deal', { width: 300, height: 56, centerX: 0, y: 324 }, [
    checkBox('img_deal', 'img_gou', { x: 0, centerY: 0 }),
    caption({ text: '我已阅读并同意', fontSize: 21, x: 46, centerY: 0 }),
    caption('lab_deal', { text: '用户协议', fontSize: 21, color: 'gold', x: 204, centerY: 0 }),
  ]),
]);

/** The progress display. */
const loading = group('node_loading', { width: 750, height: 112, left: 0, bottom: 108 }, [
  caption('lbl_tips', { fontSize: 21, centerX: 0, y: 0 }),
  bar('node_bar', { fill: 'img_bar', color: 'gold', width: 750, y: 42 }),
  group({ width: 540, height: 26, centerX: 0, y: 76 }, [
    caption('lbl_bar_tips', { fontSize: 20, left: 0 }),
    caption('lbl_progress', { fontSize: 20, right: 0 }),
  ]),
]);

type Keys = [ms: number, scale: number, ease?: string][];
const BREATHS: Keys[] = [
  [
    [0, 1],
    [1400, 1.02, 'sine.inOut'],
    [2800, 1, 'sine.inOut'],
  ],
  [
    [0, 1.02],
    [1400, 1, 'sine.inOut'],
    [2800, 1.02, 'sine.inOut'],
  ],
  [
    [0, 1.01],
    [700, 1, 'sine.out'],
    [2100, 1.02, 'sine.inOut'],
    [2800, 1.01, 'sine.in'],
  ],
];

const { width, height, x, y } = TRAVELLER;

/** The picture's travellers as separate nodes, anchored at their feet, for the breathing animation. */
const travellers = group(
  'box_travellers',
  {
    timelines: {
      breathe: {
        length: 2800,
        loop: true,
        tracks: BREATHS.map((keys, i) => ({ node: `hero${i}`, property: 'scaleY', keys })),
      },
    },
  },
  FEET.map((feet, i) =>
    image(`hero${i}`, {
      src: `a_launch/ld_hero${i + 1}.png`,
      ...feet,
      width,
      height,
      anchorX: x / width,
      anchorY: y / height,
    }),
  ),
);

const LEFT = ['lbl_isbn', 'lbl_publisher', 'lbl_copyright'];
const RIGHT = ['lbl_tecAndNum', 'lbl_gameWord', 'lbl_age'];
const publication = group('box_warn', { width: 700, height: 66, centerX: 0, bottom: 32 }, [
  ...LEFT.map((name, i) => note(name, { fontSize: 16, width: 340, height: 22, align: 'right', x: 0, y: i * 22 })),
  ...RIGHT.map((name, i) => note(name, { fontSize: 16, width: 340, height: 22, x: 360, y: i * 22 })),
]);

export default view('client/loading/view/Loading', [
  image('img_bg', { centerX: 0, centerY: 0, ...COVERS }, [travellers]),
  image('img_logo', { centerX: 0, y: 100 }),
  image('img_notice', { src: 'pack/a__launch/ld_notice.png', right: 20, centerY: NOTICE_Y, pressed: true }),
  server,
  caption('lbl_wait', { text: '正在连接服务器…', fontSize: 24, centerX: 0, bottom: 300, visible: false }),
  loading,
  publication,
  note('lbl_version', { fontSize: 16, centerX: 0, bottom: 8 }),
]);

export const sample: Sample = {
  img_bg: { src: 'a_launch/loading_bg.jpg' },
  img_logo: { src: 'a_launch/ld_logo.png', y: 40 },
  lbl_server: 'S12 石楠谷',
  edit_account: '10086',
  node_loading: { visible: false },
  lbl_version: 'V1.0.0',
  lbl_isbn: 'ISBN 978-7-0000-0000-0',
  lbl_tecAndNum: '批文：国新出审[2020]1024号',
  lbl_gameWord: '出版单位：石楠数字出版社',
  lbl_copyright: '著作权人：羽沼工作室',
  lbl_age: '适合16岁以上玩家',
};
