import { rich } from '../../kit';
import { answerRow, foldPicture } from '../../kit/stronger';

export default answerRow('app/view/stronger/StrongerShopItem', [
  foldPicture(120),
  rich('lbl_title', { fontSize: 27, x: 126, y: 42, width: 390 }),
]);
