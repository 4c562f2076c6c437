import { caption, image, item } from '../../kit';

export default item('app/view/hero/discuss/DanMuButton', { width: 64, height: 76, mouseEnabled: true }, [
  image({ src: 'pack/hero/hero_key.png', width: 64, height: 68, pressed: true }, [
    image('img_sign', { src: 'pack/a__com_ui/com_dan2.png', width: 38, height: 38, centerX: 0, centerY: -3 }),
  ]),
  caption({ text: '弹幕', fontSize: 18, centerX: 0, y: 52 }),
]);
