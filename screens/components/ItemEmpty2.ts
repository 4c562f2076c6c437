import { frame, image, item, rich, type Sample } from '../kit';

export default item('app/components/pop/ItemEmpty2', { width: 415, height: 196 }, [
  image('img_kind', { src: 'res/assets/aimages/empty/goods.png', width: 176, height: 132, x: 0, bottom: 0 }),
  frame('bubble', 'img_bg', { x: 183, y: 10 }, [rich('lbl_tips', { fontSize: 22, color: '#6c3a2a', x: 16, y: 16 })]),
]);

export const sample: Sample = {
  setTips: '你还没有加入公会。<br>加入公会后，就能和伙伴们一起冒险，领取公会商店的奖励了。',
};
