import { column, popup, scroll, sprite } from '../../../kit';

export default popup('app/view/equip/spirit/SpiritPreview', { title: '铸魂预览', height: 900 }, [
  scroll('panel', { width: 576, centerX: 0, top: 62, bottom: 36 }, [column('box_rows', { width: 576 })]),
  sprite('arrow', 'img_more', { centerX: 0, bottom: 8, anchorX: 0.5, anchorY: 0.5, rotation: 180, visible: false }),
]);
