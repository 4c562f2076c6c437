import { companionCell, type Sample } from '../../kit';

export default companionCell('app/view/hangUp/HangUpLookFriend');

export const sample: Sample = { lbl_name: '南山有狐', img_relation: { src: 'pack/a__hangUp/friendIcon.png' } };
