import { item, part, type Sample } from '../../kit';
import { sample as card } from '../friend/FriendRoleInfo';

export default item('app/view/role/RoleInfoView', { width: 690, height: 500, mouseThrough: true }, [
  part('app/view/friend/FriendRoleInfoView', 'com_card', { centerX: 0, centerY: 0 }),
]);

export const sample: Sample = { com_card: card };
