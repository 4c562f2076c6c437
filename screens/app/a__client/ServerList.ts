import { part } from '../../kit/node';

export default part('client/loading/view/ServerList', undefined, {}, [
  part('Image', 'img_mask', {}),
  part('Label', 'lbl_title', {}),
  part('List', 'list_left', {}),
  part('Panel', 'panel_right', {}),
]);
