import { comButton, label, part, popup, type Sample } from '../../../kit';

export default popup('app/view/bag/verson2/HeroTujianRewardView', { title: '激活图鉴奖励', width: 560, height: 380 }, [
  part('app/components/extend/ItemIcon', 'icon', { centerX: 0, y: 76 }),
  label('lbl_des', { centerX: 0, y: 222 }),
  comButton('btn_get', { text: 2310003, state: 'yellow_small', centerX: 0, y: 276 }),
]);

export const sample: Sample = {
  icon: { setItemJSON: { attr: 7, id: 0, num: 100 } },
  lbl_des: '获得这名英雄后可以领取奖励',
};
