import { image, item, label, note, type Sample } from '../kit';

const CENTRED = { centerX: 0, centerY: 0 };

export default item('app/components/ranking/RankBadge', { width: 92, height: 92, ground: 'paper' }, [
  image('img_medal', CENTRED),
  label('lbl_rank', { fontSize: 34, maxWidth: 84, ...CENTRED }),
  note('lbl_unranked', { text: '未上榜', fontSize: 22, ...CENTRED, visible: false }),
]);

export const sample: Sample = { rank: 1 };
