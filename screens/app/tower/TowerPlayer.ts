import { companionCell, type Sample } from '../../kit';

export default companionCell('app/view/tower/TowerFriendItem');

export const sample: Sample = { lbl_name: '南山有狐', img_relation: { src: 'pack/tower/tower_friend.png' } };
