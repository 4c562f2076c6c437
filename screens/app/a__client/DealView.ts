import { part } from '../../kit/node';

export default part('client/loading/view/DealView', undefined, {}, [
  part('Image', 'img_mask', {}),
  part('Node', 'bgImg', {}),
  part('Panel', 'quesBox', {}),
  part('Label', 'lbl_tips', {}),
]);
