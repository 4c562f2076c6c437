import { caption, closeHint, image, item, part, type Sample } from '../../kit';

export default item('app/view/tips/HeroChangeSucc', { width: 640, height: 520 }, [
  image('img_light', {
    src: 'pack/a__shows/rays.png',
    width: 640,
    height: 640,
    x: 320,
    y: 300,
    anchorX: 0.5,
    anchorY: 0.5,
    tint: 0xffb84a,
    blend: 'add',
  }),
  image({ src: 'res/assets/aimages/hero/changeSuccText.png', width: 640, height: 170 }),
  part('app/components/extend/HeroIcon', 'icon', { centerX: 0, y: 210, scaleX: 1.5, scaleY: 1.5 }),
  caption('lbl_name', { fontSize: 32, color: 'gold', centerX: 0, y: 410 }),
  closeHint(),
]);

export const sample: Sample = { icon: { setHeroCardId: 1460110 }, lbl_name: '焚语' };
