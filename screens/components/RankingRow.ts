import { column, frame, heading, image, item, label, note, part, type Sample } from '../kit';

export default item('app/components/ranking/RankingRow', { width: 630, height: 106, ground: 'paper' }, [
  frame('row'),
  image('img_tint', { src: 'pack/a__com_ui/rank_tint.png', x: 2, y: 2, visible: false }),
  part('app/components/ranking/RankBadge', 'badge', { x: 10, y: 6 }),
  part('app/components/extend/HeadComp', 'head', { x: 112, y: 12, scaleX: 0.68, scaleY: 0.68 }),
  column({ x: 212, centerY: -2, gap: 4 }, [heading('lbl_name'), note('lbl_detail')]),
  label('lbl_score', { fontSize: 28, color: 'info', align: 'center', width: 150, right: 8, centerY: -2 }),
]);

export const sample: Sample = {
  badge: { rank: 1 },
  lbl_name: '月下长歌',
  lbl_detail: '石楠骑士团',
  lbl_score: '48-10',
};
