import { image, item } from '../../kit';

/** Stands on a building of the city and wobbles about its foot. */
export default item('app/view/funTips/FunTipsItem', { width: 76, height: 86 }, [
  image('img_bg', { src: 'pack/funtips/funts_2.png', width: 76, height: 86, x: 38, y: 86, anchorX: 0.5, anchorY: 1 }),
]);
