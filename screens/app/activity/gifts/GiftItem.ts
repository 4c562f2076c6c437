import {
  frame,
  item,
  itemRed,
  label,
  offerButton,
  part,
  rewardRow,
  rich,
  SAMPLE_REWARDS,
  type Sample,
} from '../../../kit';

export default item('app/view/activity/gifts/GiftItem', { width: 730, height: 180, ground: 'paper' }, [
  frame('row'),
  rich('lbl_limit', { x: 24, y: 16, width: 220 }),
  part('app/components/extend/ItemIcon', 'icon_vip', { x: 280, y: 4, scaleX: 0.42, scaleY: 0.42 }),
  label('lbl_vip', { color: 'orange', x: 334, y: 16 }),
  rewardRow('rewards', { x: 24, y: 60, width: 420 }),
  offerButton('btn_buy', { right: 22, y: 74 }),
  itemRed({ right: 16, top: 66 }),
]);

export const sample: Sample = { lbl_limit: '限购：3', lbl_vip: '+1280', rewards: { show: SAMPLE_REWARDS } };
