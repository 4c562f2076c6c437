import {
  backdrop,
  belowTabs,
  caption,
  comButton,
  FILL,
  frame,
  group,
  image,
  part,
  row,
  type Sample,
  view,
} from '../../kit';
import { pentagon } from '../../kit/gear';

const CIRCLE = 620;
/** The middle of the circle, in its box. */
const CENTRE_Y = 330;

const circle = belowTabs({ width: 750, height: CIRCLE, centerX: 0, centerY: -90 }, [
  image({ src: 'res/assets/aimages/bg/ming_circle.png', width: 640, height: 640, centerX: 0, y: CENTRE_Y - 320 }),
  group(
    'box_slots',
    { width: 750, height: CIRCLE },
    pentagon(375, CENTRE_Y, 240, 240, 121).map(place => part('app/view/ming/compose/MingComposeItem', place)),
  ),
  group('box_result', { width: 121, height: 121, centerX: 0, y: CENTRE_Y - 60, mouseEnabled: true }, [
    part('app/components/extend/ItemIcon', 'icon_result', { mouseEnabled: false }),
  ]),
  group('box_effect', { width: 10, height: 10, centerX: 0, y: CENTRE_Y - 5 }),
  group('btn_album', { width: 100, height: 104, x: 20, y: 10, mouseEnabled: true, pressed: true }, [
    image({ src: 'pack/gear/album.png', centerX: 0 }),
    caption({ text: '铭文图鉴', fontSize: 21, centerX: 0, y: 76 }),
  ]),
]);

export default view('app/view/ming/compose/MingCompose', [
  backdrop('bg/ming_compose_bg.jpg'),
  circle,
  frame('plate', { width: 420, height: 68, centerX: 0, bottom: 300 }, [
    caption('lbl_rate', { fontSize: 26, color: '#ffe08a', centerX: 0, centerY: -3 }),
  ]),
  row('box_cost', { centerX: 0, bottom: 232 }, [caption({ text: '消耗' }), row('box_costItems', {})]),
  row({ gap: 40, centerX: 0, bottom: 140 }, [
    comButton('btn_addAll', { text: 2027003, kind: 'ComBigButton', state: 'blue' }),
    comButton('btn_compose', { text: 2027004, kind: 'ComBigButton', state: 'yellow' }),
  ]),
  group('box_block', { ...FILL, mouseEnabled: true, visible: false }),
]);

export const sample: Sample = {
  lbl_rate: '放入铭文查看成功率',
  icon_result: { visible: false },
};
