import { frame, image, item, label, part, type Sample } from '../../kit';

const cell = (x: number, width: number) =>
  ({ fontSize: 26, align: 'center', width, x: x - width / 2, centerY: -2 }) as const;

export default item('app/view/rank/HangUpRankItem', { width: 630, height: 106, ground: 'paper' }, [
  frame('row'),
  image('img_tint', { src: 'pack/a__com_ui/rank_tint.png', x: 2, y: 2, visible: false }),
  part('app/components/ranking/RankBadge', 'badge', { x: 10, y: 6 }),
  part('app/components/extend/HeadComp', 'head', { x: 112, y: 12, scaleX: 0.68, scaleY: 0.68 }),
  label('lbl_level', cell(250, 70)),
  label('lbl_name', cell(382, 200)),
  label('lbl_score', { ...cell(550, 130), fontSize: 28, color: 'info' }),
]);

export const sample: Sample = { badge: { rank: 1 }, lbl_level: '98', lbl_name: '月下长歌', lbl_score: '48-10' };
