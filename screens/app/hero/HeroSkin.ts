import { comButton, frame, group, heading, image, item } from '../../kit';

export default item('app/view/hero/skin/HeroSkinView', { width: 738, height: 388, ground: 'paper' }, [
  heading('lbl_name', { fontSize: 30, centerX: 0, y: -50 }),
  frame('insetPaper', { x: 30, y: -4, width: 678, height: 292 }),
  group('box_carousel', { x: 34, width: 670, height: 284, mouseEnabled: true, clipped: true }, [
    group({ x: 215, y: 142, width: 1, height: 1 }, [group('box_strip', { width: 1, height: 1 })]),
  ]),
  comButton('btn_wear', { text: 2300002, state: 'yellow', centerX: 0, y: 302 }),
  image('img_see', { src: 'pack/a__com_ui/com_see.png', width: 56, height: 56, x: 490, y: 304, pressed: true }),
]);
