import { frame, image, item, itemRed } from '../../kit';
import { CARNIVAL_VIEWS, carnivalPicture } from '../../kit/carnival';

export default item(`${CARNIVAL_VIEWS}CrazyViewTabItem`, { width: 180, height: 56, mouseEnabled: true }, [
  frame('navTab'),
  frame('navTabOn', 'img_selected', { visible: false }),
  image('img_icon', { src: carnivalPicture('cm_item1'), width: 150, height: 40, centerX: 0, centerY: -1 }),
  itemRed({ right: 0, top: -2 }),
]);
