import { caption, image, item, label, part } from '../../kit';

export default item('app/view/equip/comp/GearSide', { width: 260, height: 280, ground: 'night' }, [
  part('app/components/extend/ItemIcon', 'icon', { centerX: 0, y: 0 }),
  caption('lbl_name', { centerX: 0, y: 142 }),
  label('lbl_attrs', { color: '#5dd035', fontSize: 23, width: 260, align: 'center', lineHeight: 28, y: 178 }),
  image('img_unknown', { src: 'pack/gear/unknown.png', centerX: 0, y: 182, visible: false }),
]);
