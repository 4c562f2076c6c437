import { caption, countdown, frame, group, image, item, itemRed, label, part, type Sample } from '../../kit';

const WHOLE = { width: 133, height: 133, mouseEnabled: false };
const FOOT = { width: 121, height: 26, centerX: 0, y: 107, visible: false, mouseEnabled: false };

export default item('app/view/sign/SignItemView', { width: 133, height: 133, ground: 'paper', mouseEnabled: true }, [
  image({ src: 'pack/sign/day.png' }),
  image('img_today', { src: 'pack/sign/day_on.png', visible: false }),
  part('app/components/extend/ItemIcon', 'icon', { centerX: 0, y: 34, scaleX: 0.65, scaleY: 0.65 }),
  label('lbl_day', { fontSize: 20, color: '#fffdf5', centerX: 0, y: 4 }),
  group('box_light', { x: 66, y: 78 }),
  group('box_claimed', { ...WHOLE, visible: false }, [image({ src: 'pack/sign/signed.png' })]),
  image('box_again', { src: 'pack/sign/again.png', ...FOOT }, [
    caption({ text: '再领一次', fontSize: 20, centerX: 0, centerY: 0 }),
  ]),
  group('box_time', FOOT, [
    frame('counter'),
    countdown('lbl_time', { fontSize: 20, color: '#8dff5a', centerX: 0, centerY: 0 }),
  ]),
  itemRed({ right: 0, top: 0 }),
]);

export const sample: Sample = { lbl_day: '12', icon: { setItemJSON: { attr: 7, id: 0, num: 60 } } };
