import { caption, comButton, frame, image, item, type Sample } from '../../../kit';

export default item('app/view/activity/sanctuary/SanctuaryItem', { width: 350, height: 620, mouseEnabled: true }, [
  image({ src: 'pack/activity/sanctuary/pedestal.png', centerX: 0, y: 340 }),
  frame('namePlate', { width: 200, height: 42, centerX: 0, y: 466 }, [
    caption('lbl_name', { centerX: 0, centerY: -2 }),
  ]),
  comButton('btn_exchange', { kind: 'ComBigButton', text: 6012001, state: 'yellow', centerX: 0, y: 526 }),
  image('img_done', { src: 'pack/activity/sanctuary/done.png', centerX: 0, y: 520, visible: false }),
]);

export const sample: Sample = { lbl_name: '晴翼' };
