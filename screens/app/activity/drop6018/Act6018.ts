import {
  activityPage,
  caption,
  comButton,
  countdown,
  goldCaption,
  label,
  panel,
  rewardRow,
  row,
  type Sample,
} from '../../../kit';
import { clockRow, pageBackdrop, TIME_STYLE, tokenCounter } from '../../../kit/activityGames';

export default activityPage('app/view/activity/drop/Act6018', [
  pageBackdrop('act_bg_6018_1.jpg'),
  goldCaption({ text: 6018003, fontSize: 46, x: 100, y: 10 }),
  clockRow(countdown('lbl_time', TIME_STYLE), { x: 100, y: 96 }),
  panel('night', { left: 24, right: 24, height: 384, bottom: 16 }, [
    label('lbl_rule', { fontSize: 22, wrap: true, left: 40, right: 40, y: 30 }),
    rewardRow('rewards', { align: 'center', left: 30, right: 30, y: 116, height: 121 }),
    row({ x: 44, bottom: 52, gap: 20 }, [caption({ text: 6018004 }), tokenCounter({})]),
    comButton('btn_shop', { kind: 'ComBigButton', text: 6018005, state: 'yellow', right: 40, bottom: 32 }),
  ]),
]);

export const sample: Sample = {
  lbl_time: '掉落剩余时间：5天 05:42:18',
  lbl_rule: '活动期间挂机会掉落金橡果，可以在兑换商店换取奖励。最后一天不再掉落，只能兑换。',
  rewards: { show: Array(4).fill({ attr: 2, id: 11003, num: 1 }) },
  lbl_owned: '128',
};
