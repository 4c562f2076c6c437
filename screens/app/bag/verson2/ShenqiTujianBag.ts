import { gearAlbum } from '../../../kit/gear';

export default gearAlbum('app/view/bag/verson2/ShenqiTujian2', '神器图鉴');
