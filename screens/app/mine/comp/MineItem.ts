import { item } from '../../../kit';
import { MINE, minePart, minePicture } from '../../../kit/mine';

export default item(`${MINE}comp/MineItem`, { width: 232, height: 220, mouseThrough: true }, [
  minePicture('item/mine_item_3', 'img_mine', { width: 180, height: 164, x: -8, y: 46, pressed: true }),
  minePart('comp/MineItemTopComp', 'com_top', { mouseEnabled: false }),
]);
