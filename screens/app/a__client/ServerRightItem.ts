import { part } from '../../kit/node';

export default part('client/loading/view/ServerRightItem', undefined, {}, [
  part('Image', 'img_title', {}),
  part('Image', 'img_corner', {}),
  part('Image', 'img_point', {}),
  part('Label', 'lbl_server', {}),
  part('Label', 'lbl_state', {}),
  part('Node', 'node_role', {}),
  part('Image', 'img_icon', {}),
  part('Label', 'lbl_name', {}),
  part('Label', 'lbl_level', {}),
]);
