import { item, part } from '../../kit';

export default item('app/view/role/RoleInfoView', { width: 690, height: 420, mouseThrough: true }, [
  part('app/view/friend/FriendRoleInfoView', 'com_card', { centerX: 0, centerY: 0 }),
]);
