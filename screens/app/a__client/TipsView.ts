import { part } from '../../kit/node';

export default part('client/loading/view/TipsView', undefined, {}, [
  part('Image', 'img_mask', {}),
  part('Label', 'lbl_title', {}),
  part('Label', 'lbl_tips', {}),
  part('Image', 'btn_sure', {}),
]);
