import { gearAlbum } from '../../../kit/gear';

export default gearAlbum('app/view/bag/verson2/MingTujian2', '铭文图鉴');
