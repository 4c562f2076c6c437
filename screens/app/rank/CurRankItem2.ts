import { frame, image, item, label, part, type Sample } from '../../kit';
import { headOf } from '../../kit/teamCopy';

const MEMBERS = [0, 1, 2];

export default item('app/view/rank/TeamCopyRankItem', { width: 630, height: 106, ground: 'paper' }, [
  frame('row'),
  image('img_tint', { src: 'pack/a__com_ui/rank_tint.png', x: 2, y: 2, visible: false }),
  part('app/components/ranking/RankBadge', 'badge', { x: 10, y: 6 }),
  ...MEMBERS.flatMap(i => [
    headOf(`com_head${i}`, 64, { x: 146 + 138 * i, y: 9 }),
    label(`lbl_name${i}`, { fontSize: 18, align: 'center', width: 136, x: 110 + 138 * i, y: 76 }),
  ]),
  label('lbl_score', { fontSize: 28, color: 'info', align: 'center', width: 80, x: 532, centerY: -2 }),
]);

export const sample: Sample = {
  badge: { rank: 1 },
  lbl_score: '52',
  ...Object.fromEntries(MEMBERS.map(i => [`lbl_name${i}`, '芝士就是力量'])),
};
