import { rich } from '../../kit';
import { answerRow } from '../../kit/stronger';

/** The question's text may begin with a picture. */
export default answerRow('app/view/stronger/StrongerQuesItem', [
  rich('lbl_title', { fontSize: 27, wrap: false, x: 18, y: 14, height: 92, valign: 'middle', maxWidth: 500 }),
]);
