import { caption, frame, item, type Sample, sprite } from '../../kit';

export default item('app/view/tips/PathItem', { width: 440, height: 50 }, [
  frame('rowNight', { pressed: true, left: 0, right: 0, top: 0, bottom: 0 }, [
    caption('lbl_name', { fontSize: 23, left: 24, centerY: -1 }),
    sprite('arrow', { right: 18, centerY: -1, anchorX: 0.5, anchorY: 0.5, rotation: 90, scaleX: 0.8, scaleY: 0.8 }),
  ]),
]);

export const sample: Sample = { lbl_name: '许愿池' };
