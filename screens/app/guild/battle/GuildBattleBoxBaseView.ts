import { guildPage, list, note, rich, SAMPLE_REWARDS, type Sample } from '../../../kit';

export default guildPage('battle/GuildBattleBoxBaseView', [
  rich('lbl_league', { fontSize: 26, align: 'center', width: 400, centerX: 0, top: 14 }),
  note({ text: '每种宝箱每天可以打开一个，先到先得', centerX: 0, top: 52 }),
  list('list', {
    cell: 'app/view/guild/battle/GuildBattleBoxItem',
    columns: 3,
    gapX: 12,
    gapY: 10,
    width: 624,
    centerX: 0,
    top: 90,
    bottom: 8,
  }),
]);

export const sample: Sample = {
  lbl_league: '所在联赛：<color=#247D04>铂金</color>',
  list: [0, 1, 0, 0, 0, 1, 0].map(
    (isOpen): Sample =>
      isOpen
        ? {
            img_box: { visible: false },
            box_open: { visible: true },
            lbl_name: '芝士就是力量',
            rewards: { show: [SAMPLE_REWARDS[0]] },
          }
        : {},
  ),
};
