import { caption, frame, guildFlag, item, label, note, row, type Sample } from '../../../kit';

export default item('app/view/guild/comp/GuildBattleComp', { width: 280, height: 304, ground: 'night' }, [
  guildFlag('com_flag', { centerX: 0, y: 10 }),
  frame('inset', { left: 0, right: 0, y: 184, height: 118, alpha: 0.88 }),
  frame('namePlate', { width: 130, height: 40, centerX: 0, y: 156 }, [
    caption('lbl_rank', { fontSize: 22, color: 'gold', centerX: 0, centerY: -2 }),
  ]),
  label('lbl_name', { fontSize: 22, centerX: 0, y: 202 }),
  row({ centerX: 0, y: 234 }, [note({ text: 5000207 }), label('lbl_point', { fontSize: 26, color: 'gold' })]),
  row({ centerX: 0, y: 268 }, [note({ text: '战力' }), label('lbl_power', { fontSize: 20 })]),
]);

export const sample: Sample = {
  com_flag: { setFlog: 1 },
  lbl_rank: '第1名',
  lbl_name: '[S12]八个字的公会名字',
  lbl_point: '126',
  lbl_power: '386.52万',
};
