import type { SceneTimeline } from '#formats/scene';
import {
  backdrop,
  caption,
  comButton,
  fixedPage,
  frame,
  goldCaption,
  group,
  image,
  label,
  list,
  type Part,
  panel,
  part,
  rewardRow,
  rich,
  row,
  type Sample,
  sprite,
  view,
} from '../../../kit';
import { rewardStrip, spiritPicture } from '../../../kit/warSpirits';

const BAR = { bottom: 650, length: 440 };

const float: SceneTimeline = {
  length: 4000,
  tracks: [
    {
      node: 'img_lantern',
      property: 'y',
      keys: [
        [0, 190],
        [2000, 206],
        [4000, 190],
      ],
    },
  ],
};

const drawButton = (name: string, text: number, state: 'blue' | 'yellow'): Part =>
  comButton(name, { kind: 'IconBigButton', text, state, width: 310 });

export default view('app/view/warSpirit/pray/WarSpiritPray', [
  backdrop('warSpirit/pray_bg.jpg'),
  fixedPage([
    group('box_page', { width: 750, height: 1224, centerX: 0, bottom: 10, timelines: { float } }, [
      spiritPicture('lantern.png', { width: 380, height: 380, centerX: 0, y: 190 }, 'img_lantern'),
      part('app/components/base/Progress', 'bar', { x: 54, y: BAR.bottom, width: BAR.length, rotation: -90 }),
      group(
        'box_chests',
        { width: 130, height: BAR.bottom },
        [1, 2, 3, 4].map(n =>
          part('app/view/warSpirit/pray/WarSpiritPrayBox', { x: 24, y: BAR.bottom - (n * BAR.length) / 4 - 46 }),
        ),
      ),
      caption('lbl_total', { fontSize: 21, x: 16, y: 660 }),
      frame('counter', { width: 160, height: 42, right: 20, y: 654 }, [
        image('img_item', { width: 54, height: 54, x: -14, centerY: 0 }),
        caption('lbl_owned', { fontSize: 22, centerX: 0, centerY: 0 }),
        sprite('more', 'btn_add', { right: -6, centerY: 0, pressed: true }),
      ]),
      panel('night', { width: 710, height: 282, centerX: 0, y: 706 }, [
        label({ text: '部分奖励', fontSize: 22, color: 'gold', x: 34, y: 52 }),
        rewardRow('rewards', { width: 550, height: 84, x: 132, y: 26 }),
        frame('inset', { width: 654, height: 134, centerX: 0, y: 122 }),
        list('list_log', {
          cell: 'app/view/warSpirit/pray/WarSpiritPrayLogItem',
          width: 470,
          height: 120,
          x: 34,
          y: 129,
        }),
        group('btn_log', { width: 180, height: 50, right: 32, y: 208, pressed: true }, [
          label({ text: '点击查看详细记录', fontSize: 20, color: 'good', centerX: 0, centerY: 0 }),
        ]),
      ]),
      frame('inset', { width: 420, height: 40, centerX: 0, y: 990, alpha: 0.8 }),
      rich('lbl_guarantee', { color: '#fffdf5', fontSize: 22, align: 'center', width: 420, centerX: 0, y: 996 }),
      row({ gap: 30, centerX: 0, y: 1036 }, [
        drawButton('btn_once', 90911037, 'blue'),
        drawButton('btn_ten', 90911038, 'yellow'),
      ]),
    ]),
  ]),
  frame('plate', 'img_title', { width: 320, height: 68, centerX: 0, y: 112 }, [
    goldCaption({ text: '战灵祈福', fontSize: 32, centerX: 0, centerY: -3 }),
  ]),
  rewardStrip(),
]);

export const sample: Sample = {
  lbl_total: '累计祈福：1200次',
  lbl_owned: '120',
  lbl_guarantee: '再祈福60次必得稀有战灵',
};
