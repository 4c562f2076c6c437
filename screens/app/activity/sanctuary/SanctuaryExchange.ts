import { comButton, frame, heading, list, popup, rewardRow, type Sample } from '../../../kit';
import { sample as slot } from './SanctuaryAddItem';

export default popup('app/view/activity/sanctuary/SanctuaryExchange', { title: '圣殿祭献', height: 620 }, [
  heading({ text: '兑换可得', centerX: 0, y: 60 }),
  rewardRow('rewards', { align: 'center', width: 500, height: 121, centerX: 0, y: 106 }),
  heading({ text: 6012002, centerX: 0, y: 252 }),
  frame('insetPaper', { left: 40, right: 40, y: 296, height: 184 }),
  list('list_need', {
    cell: 'app/view/activity/sanctuary/SanctuaryAddItem',
    direction: 'horizontal',
    width: 393,
    height: 160,
    centerX: 0,
    y: 312,
  }),
  comButton('btn_exchange', { kind: 'ComBigButton', text: 6012004, state: 'yellow', centerX: 0, bottom: 36 }),
]);

export const sample: Sample = { rewards: { show: [{ attr: 1, id: 4160105, num: 1 }] }, list_need: [slot, slot] };
