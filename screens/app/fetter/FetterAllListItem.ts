import { caption, image, item, row } from '../../kit';

export default item('app/view/fetter/FetterAllListItem', { width: 700, height: 250 }, [
  image('img_bg', { width: 700, height: 250 }),
  caption('lbl_name', { fontSize: 32, centerX: 0, y: 18 }),
  caption('lbl_des', { fontSize: 22, centerX: 0, y: 64 }),
  row('box_slots', { gap: 20, centerX: 0, y: 106, mouseEnabled: false }, []),
]);
