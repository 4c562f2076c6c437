import type { SceneTimeline } from '#formats/scene';
import { group, image, item, redPoint, rich, type Sample } from '../../kit';

const CLOTH = { width: 192, height: 168 };
const MIDDLE = { centerX: 0, centerY: 0, anchorX: 0.5, anchorY: 0.5 };

/** It waves while something can be claimed. */
const wave: SceneTimeline = {
  length: 1600,
  loop: true,
  tracks: [
    {
      node: 'btn_reward',
      property: 'rotation',
      keys: [
        [0, 0],
        [140, 3, 'sine.out'],
        [380, -3, 'sine.inOut'],
        [600, 2, 'sine.inOut'],
        [780, 0, 'sine.inOut'],
        [1600, 0],
      ],
    },
  ],
};

/** A banner at the edge of the screen, with the next stage reward. */
export default item('app/view/hangUp/PassBanner', { ...CLOTH, timelines: { ani2: wave } }, [
  image('btn_reward', { src: 'pack/a__hangUp/cloth.png', ...CLOTH, ...MIDDLE, pressed: true }, [
    rich('passLb', { fontSize: 20, color: '#fbeb9f', align: 'center', leading: 2, width: 172, x: 2, y: 16 }),
    group('passIcons', { width: 152, height: 73, x: 12, y: 70, mouseEnabled: false }),
    redPoint('rewardRed', { right: 4, top: -4 }),
  ]),
]);

const icon = (attr: number, id: number) => ({
  type: 'app/components/extend/ItemIcon',
  scaleX: 0.6,
  scaleY: 0.6,
  setItemJSON: { attr, id, num: 200 },
});

export const sample: Sample = {
  passLb: '第10章<br>通关奖励',
  passIcons: [icon(7, 0)],
  rewardRed: { visible: true },
};
