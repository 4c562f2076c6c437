import { caption, headerPicture, list, popup, roundButton, SAMPLE_REWARDS, type Sample } from '../../../kit';

export default popup(
  'app/view/guild/risk/GuildRiskBoxReward',
  { title: '公会冒险宝箱奖励', width: 700, height: 1020 },
  [
    headerPicture('risk_header', { width: 644, height: 190, top: 48 }),
    caption({ text: '首领的宝藏', fontSize: 32, color: '#ffe08a', x: 64, y: 126 }),
    roundButton('btn_preview', 'risk/btn_reward', { right: 48, top: 92 }),
    list('list', {
      cell: 'app/view/guild/risk/GuildRiskBoxListItem',
      columns: 3,
      gapX: 12,
      gapY: 10,
      width: 633,
      centerX: 0,
      top: 250,
      bottom: 32,
    }),
  ],
);

export const sample: Sample = {
  list: [0, 0, 0, 0, 1, 1, 1].map(
    (isOpen): Sample =>
      isOpen
        ? {
            lbl_name: '芝士就是力量',
            icon: { setItemJSON: SAMPLE_REWARDS[0], visible: true },
            img_box: { visible: false },
          }
        : { lbl_name: '未领取' },
  ),
};
