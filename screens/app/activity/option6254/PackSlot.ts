import { image, item, stillIcon } from '../../../kit';

export default item('app/view/activity/gifts/PackSlot', { width: 121, height: 121, mouseEnabled: true }, [
  stillIcon('icon'),
  image('img_plus', { src: 'pack/a__com_ui/com_add1.png', width: 56, height: 56, centerX: 0, centerY: 0 }),
  image('img_change', {
    src: 'pack/activity/option6254/change.png',
    width: 40,
    height: 40,
    right: -6,
    top: -6,
    visible: false,
  }),
  image('img_frame', {
    src: 'pack/activity/option6254/current.png',
    width: 140,
    height: 140,
    centerX: 0,
    centerY: 0,
    visible: false,
  }),
]);
