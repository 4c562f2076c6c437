import { column, item } from '../../../../kit';
import { MINE } from '../../../../kit/mine';

export default item(`${MINE}comp/team/MineInviteDialog`, { width: 470, height: 2, mouseThrough: true }, [
  column('box_dialogs', { gap: 10, centerY: 0, mouseThrough: true }),
]);
