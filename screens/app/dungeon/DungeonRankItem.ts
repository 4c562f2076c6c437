import { label, note, playerRankRow, type Sample } from '../../kit';

export default playerRankRow('app/view/dungeon/DungeonRankItem', [
  label('lbl_level', { fontSize: 32, color: 'info', align: 'center', width: 130, right: 12, y: 14 }),
  note('lbl_kind', { align: 'center', width: 130, right: 12, y: 58 }),
]);

export const sample: Sample = {
  badge: { rank: 1 },
  lbl_name: '月下长歌',
  lbl_power: '战力 48.20万',
  lbl_level: '45',
  lbl_kind: '精英守卫',
};
