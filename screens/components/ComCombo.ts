import { caption, frame, item, list, type Sample, sprite } from '../kit';

export default item('app/components/extend/ComCombo', { width: 210, height: 268, mouseThrough: true }, [
  frame('navTab', 'img_combo', { height: 52 }, [
    caption('label', { fontSize: 24, centerX: -12, centerY: -1 }),
    sprite('arrow', { right: 8, centerY: -1, anchorX: 0.5, anchorY: 0.5, rotation: 180, scaleX: 0.8, scaleY: 0.8 }),
  ]),
  frame('night', 'img_list', { y: 48, height: 220, mouseEnabled: true }, [
    list('list', {
      cell: 'app/components/extend/ComComboItem',
      left: 20,
      right: 20,
      top: 20,
      bottom: 20,
      selectEnable: true,
    }),
  ]),
]);

export const sample: Sample = { img_combo: {}, label: '最高战力', list: [] };
