import { part } from '../../kit/node';

export default part('client/loading/view/ServerLeftItem', undefined, {}, [
  part('Image', 'img_sel', {}),
  part('Label', 'lbl_name', {}),
]);
