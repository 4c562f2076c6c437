import { materialPicker } from '../../kit/gear';

export default materialPicker(
  'app/view/ming/compose/MingComposeSelView',
  'app/view/ming/compose/MingComposeSelItem',
  '没有这个品质的铭文',
);
