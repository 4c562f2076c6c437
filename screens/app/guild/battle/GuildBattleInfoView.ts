import { comButton, guildList, popup, type Sample } from '../../../kit';

export default popup('app/view/guild/battle/GuildBattleInfoView', { title: 5000119, width: 520, height: 900 }, [
  comButton('btn_attack', { text: 5000117, state: 'yellow_small', centerX: -100, top: 56 }),
  comButton('btn_defence', { text: 5000118, state: 'yellow_small', centerX: 100, top: 56 }),
  guildList('battle/GuildBattleInfoItem', {
    width: 436,
    top: 130,
    bottom: 36,
    emptyText: '还没有战斗记录',
    emptyKind: 'records',
  }),
]);

export const sample: Sample = {
  list: [1, 2, 3].map(() => ({
    lbl_text: '芝士就是力量击败了【北境之盾】的一剑霜寒，获得3积分',
    lbl_time: '2030-05-01 20:00:00',
  })),
};
