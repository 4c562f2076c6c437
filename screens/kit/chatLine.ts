import { group } from './boxes';
import { type Part, part } from './node';
import { image } from './pictures';
import { caption, label, note, rich } from './texts';

export const LINE = { width: 580, height: 112, ground: 'paper' } as const;

/** What every chat line has. Code places them by the line's sender and text. */
export const lineParts = (): Part[] => [
  image(
    'img_notice',
    { src: 'pack/chat/chat_notice.png', slice: '14,14,14,14', width: 580, height: 100, visible: false },
    [image({ src: 'pack/chat/chat_horn.png', x: 16, centerY: 0, width: 56, height: 56 })],
  ),
  group('box_sender', { width: 580, height: 100, mouseThrough: true }, [
    part('app/components/extend/HeadComp', 'head', { y: 4, scaleX: 0.74, scaleY: 0.74 }),
    label('lbl_name', { fontSize: 21, color: 'note', x: 104, y: 3 }),
    group('box_vip', { y: 2, width: 74, height: 28, visible: false }, [
      image('img_vip', { width: 74, height: 28 }),
      caption('lbl_vip', { fontSize: 16, stroke: 2, centerX: 17, centerY: 0 }),
    ]),
    note('lbl_time', { fontSize: 18, y: 6 }),
    image('img_bubble', {
      src: 'pack/chat/chat_bubble.png',
      slice: '35,28,19,28',
      x: 94,
      y: 38,
      width: 254,
      height: 60,
    }),
  ]),
  rich('lbl_body', { leading: 6, x: 128, y: 50, width: 360 }),
  image('btn_claim', { x: 506, y: 46, width: 84, height: 46, pressed: true, visible: false }),
];

export const sampleRole = { rid: 7, nick: '石楠谷主', serverId: 1, level: 95, head: 10001, headFrame: 0, vipLevel: 8 };
