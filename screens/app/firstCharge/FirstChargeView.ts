import {
  caption,
  comButton,
  frame,
  image,
  item,
  list,
  type Part,
  redDot,
  row,
  SAMPLE_REWARDS,
  type Sample,
  sprite,
} from '../../kit';

const GROUNDS = 'res/assets/aimages/activity/activityBg';

const tierButton = (tier: number, text: number): Part =>
  frame('navTab', `btn_tier${tier}`, { width: 240, height: 62, pressed: true }, [
    frame('navTabOn', `img_on${tier}`, { visible: tier === 0 }),
    caption({ text, fontSize: 26, centerX: 0, centerY: -2 }),
    redDot(`img_red${tier}`, { right: -6, top: -8 }),
  ]);

export default item('app/view/firstCharge/FirstChargeView', { width: 700, height: 960, ground: 'night' }, [
  image('img_top', { src: `${GROUNDS}/activityBg_bg11.png`, width: 700, height: 560, mouseEnabled: true }),
  image('img_bottom', { src: `${GROUNDS}/activityBg_bg11_b.png`, width: 700, height: 400, y: 560, mouseEnabled: true }),
  row({ gap: 16, centerX: 0, y: 578 }, [tierButton(0, 1801002), tierButton(1, 1801003)]),
  list('list', {
    cell: 'app/view/firstCharge/FirstChargeRewardItem',
    direction: 'horizontal',
    gapX: 10,
    width: 650,
    height: 152,
    centerX: 0,
    y: 656,
  }),
  caption('lbl_total', { centerX: 0, y: 818 }),
  comButton('btn_charge', { kind: 'ComBigButton', text: 1801005, state: 'yellow', centerX: 0, y: 858 }),
  sprite('close', 'btn_close', { right: -10, top: -14, pressed: true }),
]);

export const sample: Sample = {
  list: [1, 2, 3].map(day => ({
    rewards: { show: SAMPLE_REWARDS },
    lbl_day: `第${day}天可领取`,
  })),
  lbl_total: '累计充值:68元',
};
