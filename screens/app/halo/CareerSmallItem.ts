import { image, item, label } from '../../kit';

export default item('app/view/halo/CareerSmallItem', { width: 140, height: 80 }, [
  image('img_career1', { width: 42, height: 42, x: 24 }),
  image('img_career2', { width: 42, height: 42, x: 74 }),
  label('lbl_text', { fontSize: 18, centerX: 0, y: 50 }),
]);
