import { STAGE } from '#formats/chapter';
import { caption, group, image, item, part, type Sample } from '../../kit';

const packed = (name: string): string => `pack/a__hangUp/${name}.png`;
const FOOT = { centerX: 0, bottom: -2 } as const;

/** A head above a pin that marks its player's stage. */
const pinned = (name: string, pin: string, size: number, bottom: number) => [
  image({ src: packed(pin), centerX: 0, bottom }),
  part('app/components/extend/HeadComp', name, {
    centerX: 0,
    bottom: bottom + 30,
    scaleX: size,
    scaleY: size,
    anchorX: 0.5,
    anchorY: 1,
  }),
];

/** A stage on the way through a chapter. Its number stands below its foot. */
export default item('app/view/hangUp/HangUpItem', { ...STAGE, mouseEnabled: true }, [
  image('main', { src: packed('lock'), width: 100, height: 110, ...FOOT }),
  group('friendIcon', { width: 100, height: 110, visible: false }, [
    image('friendBottom', { src: packed('friendBase'), ...FOOT }),
    ...pinned('friendHead', 'friendPin', 0.66, 6),
  ]),
  group('icon', { width: 100, height: 110, visible: false }, [
    image({ src: packed('beacon'), width: 300, height: 312, centerX: 0, bottom: -56 }),
    ...pinned('head', 'pin', 0.92, -2),
  ]),
  group('swordPos', { x: 78, y: 78 }),
  image('textBg', { src: packed('number'), slice: '0,12,0,12', width: 96, height: 30, centerX: 0, bottom: -34 }, [
    caption('lvLb', { fontSize: 19, color: '#fff3cf', stroke: 2, centerX: 0, centerY: 0 }),
  ]),
  image('rewardBg', { src: packed('prize'), x: -96, y: -34, visible: false }, [
    part('app/components/extend/ItemIcon', 'reward', { x: 16, y: 14, scaleX: 0.53, scaleY: 0.53 }),
  ]),
]);

export const sample: Sample = {
  main: { src: packed('bossLock') },
  lvLb: '1 - 10',
  rewardBg: { visible: true },
  reward: { setItemJSON: { attr: 2, id: 11003, num: 2 } },
};
