import { caption, frame, group, heading, image, item, label, note, type Part, part, row, type Sample } from '../../kit';
import { sample as side } from './VideoStudioSide';

const SIDE = 'app/view/videoStudio/VideoStudioSide';

/** An icon with its caption, and the label of its count. */
const action = (name: string, text: number, x: number, count?: string): Part =>
  group(`btn_${name}`, { x, y: 306, width: 156, height: 64, mouseEnabled: true, pressed: true }, [
    row({ centerX: 0, centerY: 0, gap: 6 }, [
      image(`img_${name}`, { src: `pack/videoStudio/${name}.png`, width: 48, height: 48 }),
      label(`lbl_${name}`, { text, fontSize: 22 }),
      ...(count ? [note(count)] : []),
    ]),
  ]);

export default item('app/view/videoStudio/VideoStudioListItemView', { width: 640, height: 380, ground: 'paper' }, [
  frame('row'),
  row({ x: 22, y: 12, gap: 16 }, [heading('lbl_kind'), note('lbl_rounds')]),
  note('lbl_time', { right: 22, y: 17 }),
  image({ src: 'res/assets/aimages/videoStudio/duel.png', width: 620, height: 252, x: 10, y: 52 }),
  part(SIDE, 'side_attack', { x: 22, y: 60 }),
  part(SIDE, 'side_defence', { x: 382, y: 60 }),
  group('btn_play', { width: 110, height: 150, centerX: 0, y: 146, mouseEnabled: true, pressed: true }, [
    image({ src: 'pack/jjc/replay.png', width: 84, height: 84, centerX: 0 }),
    caption({ text: 1400032, fontSize: 22, centerX: 0, y: 86 }),
    caption('lbl_playCount', { fontSize: 19, color: '#ffe9a8', centerX: 0, y: 116 }),
  ]),
  action('data', 1400023, 4),
  action('share', 1400022, 150, 'lbl_shareCount'),
  action('collect', 1400024, 308),
  action('like', 1400027, 470, 'lbl_likeCount'),
]);

export const sample: Sample = {
  lbl_kind: '好友切磋',
  lbl_rounds: '回合：12/15',
  lbl_time: '2030-05-01 20:15:42',
  side_attack: side,
  side_defence: side,
  lbl_playCount: '1286',
  lbl_shareCount: '12',
  lbl_likeCount: '128',
};
