import { part } from '../../kit/node';

export default part('client/loading/view/NoticeList', undefined, {}, [
  part('Image', 'img_mask', {}),
  part('Node', 'bgImg', {}),
  part('Panel', 'quesBox', {}),
]);
