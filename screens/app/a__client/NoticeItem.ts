import { part } from '../../kit/node';

export default part('client/loading/view/NoticeItem', undefined, {}, [
  part('Node', 'myBody', {}),
  part('Label', 'descLb', {}),
  part('Image', 'arrow', {}),
  part('Node', 'detailBox', {}),
  part('Label', 'contentLb', {}),
  part('Panel', 'myPannel', {}),
]);
