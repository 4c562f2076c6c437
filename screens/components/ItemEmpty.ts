import { frame, image, item, rich } from '../kit';

export default item('app/components/pop/ItemEmpty', { width: 192, height: 196 }, [
  image('img_kind', { src: 'res/assets/aimages/empty/goods.png', width: 160, height: 120, centerX: 0, bottom: 0 }),
  frame('bubble', 'img_bg', { height: 76, centerX: 0 }, [
    rich('lbl_tips', { fontSize: 24, color: '#6c3a2a', align: 'center', centerX: 0, y: 17 }),
  ]),
]);
