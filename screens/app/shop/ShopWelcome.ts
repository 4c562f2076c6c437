import { image, item, rich, type Sample } from '../../kit';

export default item('app/view/shop/ShopWelcome', { width: 236, height: 64, ground: 'paper' }, [
  image('img_bubble', { src: 'pack/shop/bubble.png', slice: '42,20,20,36', width: 236, height: 64 }),
  rich('lbl_words', { fontSize: 21, width: 180, x: 38, y: 16 }),
]);

export const sample: Sample = { lbl_words: '今日货色极好！' };
