import type { SceneTimeline } from '#formats/scene';
import {
  caption,
  comButton,
  frame,
  group,
  heading,
  image,
  type Part,
  type Parts,
  part,
  popup,
  row,
  type Sample,
} from '../../kit';
import { spiritPicture } from '../../kit/warSpirits';

const flash: SceneTimeline = {
  length: 500,
  tracks: [
    {
      node: 'img_flash',
      property: 'alpha',
      keys: [
        [0, 1],
        [500, 0],
      ],
    },
  ],
};

const side = (name: string, title: number, x: number, more: Parts): Part =>
  group({ x, y: 0, width: 270, height: 290 }, [
    frame('insetPaper'),
    heading({ text: title, centerX: 0, y: 12 }),
    ...[1, 2].map(n => part('app/view/warSpirit/WarSpiritXiLianRow', `${name}_${n}`, { x: 20, y: 116 * n - 62 })),
    ...more,
  ]);

const locks = [1, 2].map(n => part('app/components/base/ACheckBox', `lock_${n}`, { x: 20, y: 116 * n + 6 }));

export default popup('app/view/warSpirit/WarSpiritXiLian', { title: '战灵洗练', width: 680, height: 880 }, [
  spiritPicture('spring.png', { width: 620, height: 240, centerX: 0, y: 54 }),
  part('app/components/extend/ItemIcon', 'icon', { centerX: 0, y: 80 }),
  caption('lbl_name', { fontSize: 26, color: '#ffe08a', centerX: 0, y: 208 }),
  caption({ text: 90911042, fontSize: 20, centerX: 0, y: 254 }),
  caption('lbl_count', { fontSize: 20, right: 46, y: 66 }),
  // Hidden until the server has told whether it holds a result.
  group('box_body', { width: 620, height: 540, centerX: 0, y: 308, visible: false, timelines: { flash } }, [
    side('now', 90911040, 0, locks),
    image({ src: 'pack/hero/hero_arrow.png', centerX: 0, y: 110 }),
    side('next', 90911041, 350, [
      image('img_flash', { src: 'pack/warSpirit/glow.png', width: 270, height: 290, alpha: 0 }),
    ]),
    frame('inset', { width: 620, height: 116, y: 304 }),
    group(
      'box_costs',
      { y: 310 },
      [0, 1, 2].map(i =>
        group({ x: 4 + 204 * i, width: 204, height: 104 }, [
          image({ width: 62, height: 62, centerX: 0 }),
          caption({ fontSize: 22, centerX: 0, y: 68 }),
        ]),
      ),
    ),
    row({ gap: 40, centerX: 0, bottom: 8 }, [
      comButton('btn_baptize', { text: 90911044, kind: 'ComBigButton', state: 'yellow' }),
      comButton('btn_save', { text: '保存', kind: 'ComBigButton', state: 'blue' }),
    ]),
  ]),
]);

export const sample: Sample = { box_body: { visible: true }, lbl_name: '圣耀·逐风羽枪', lbl_count: '洗练次数：120' };
