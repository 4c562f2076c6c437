import { companionCell, type Sample } from '../../kit';

export default companionCell('app/view/tower/TowerFriendItem');

export const sample: Sample = { lbl_name: '芝士就是力量', img_relation: { src: 'pack/tower/tower_friend.png' } };
