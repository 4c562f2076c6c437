import { rich, type Sample } from '../../kit';
import { foldPicture, foldRow } from '../../kit/stronger';

export default foldRow('app/view/stronger/StrongerResItem', 126, [
  foldPicture(126),
  rich('lbl_title', { fontSize: 27, x: 126, y: 24, width: 380 }),
  rich('lbl_des', { fontSize: 21, color: 'note', wrap: false, x: 126, y: 68, maxWidth: 390 }),
]);

export const sample: Sample = { lbl_title: '灵焰与突破石', lbl_des: '提升英雄的等级和等级上限' };
