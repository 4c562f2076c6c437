import { list, popup } from '../../../kit';

export default popup('app/view/equip/spirit/SpiritPreview', { title: '铸魂预览', height: 900 }, [
  list('list', {
    cell: 'app/view/equip/spirit/SpiritPreviewItem',
    gapY: 8,
    width: 576,
    centerX: 0,
    top: 62,
    bottom: 36,
  }),
]);
