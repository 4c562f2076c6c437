import { caption, frame, group, item, itemRed } from '../../kit';

export default item('app/view/equip/compose/EquipComposeTabItem', { width: 150, height: 58, mouseEnabled: true }, [
  group('box_tab', { width: 150, height: 58 }, [
    frame('edgeTab', { top: 6, bottom: 0 }),
    frame('edgeTabOn', 'img_sel', { visible: false }),
    caption('lbl_text', { centerX: 0, centerY: 0 }),
    itemRed({ right: 0, top: 0 }),
  ]),
]);
