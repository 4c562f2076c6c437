import { item, label, part, sprite } from '../../kit';

export default item(
  'app/view/shenqi/ShenqiUpgradeListItem',
  { width: 130, height: 146, ground: 'paper', mouseEnabled: true },
  [
    part('app/components/extend/ItemIcon', 'icon', { centerX: 0, y: 0 }),
    label('lbl_num', { fontSize: 21, centerX: 0, y: 122 }),
    sprite('less', 'img_reduce', { right: 0, y: 0, mouseEnabled: true }),
  ],
);
