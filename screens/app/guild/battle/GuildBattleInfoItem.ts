import { frame, item, note, rich, type Sample } from '../../../kit';

export default item('app/view/guild/battle/GuildBattleInfoItem', { width: 436, height: 150, ground: 'paper' }, [
  frame('row'),
  rich('lbl_text', { fontSize: 22, leading: 6, left: 20, right: 20, top: 18 }),
  note('lbl_time', { right: 20, bottom: 16 }),
]);

export const sample: Sample = {
  lbl_text: '芝士就是力量击败了【北境之盾】的一剑霜寒，获得3积分',
  lbl_time: '2030-05-01 20:00:00',
};
