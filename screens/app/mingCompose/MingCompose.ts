import { backdrop, caption, comButton, FILL, frame, group, image, part, row, view } from '../../kit';
import { pentagon } from '../../kit/gear';

/** The middle of the circle on the background, in the box below. */
const CENTRE_Y = 340;

export default view('app/view/ming/compose/MingCompose', [
  backdrop('bg/ming_compose_bg.jpg'),
  group({ left: 0, right: 0, bottom: 0, height: 1130 }, [
    group(
      'box_slots',
      { width: 750, height: 700 },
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
    frame('plate', { width: 420, height: 68, centerX: 0, y: 700 }, [
      caption('lbl_rate', { fontSize: 26, color: '#ffe08a', centerX: 0, centerY: -3 }),
    ]),
    row('box_cost', { centerX: 0, y: 796 }, [caption({ text: '消耗' }), row('box_costItems', {})]),
    row({ gap: 40, centerX: 0, y: 876 }, [
      comButton('btn_addAll', { text: 2027003, kind: 'ComBigButton', state: 'blue' }),
      comButton('btn_compose', { text: 2027004, kind: 'ComBigButton', state: 'yellow' }),
    ]),
  ]),
  group('box_block', { ...FILL, mouseEnabled: true, visible: false }),
]);
