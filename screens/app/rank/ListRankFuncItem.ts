import { caption, frame, group, item, itemRed, type Sample } from '../../kit';

const SIZE = { width: 138, height: 74 };

export default item('app/components/extend/ListFuncTabItem', { ...SIZE, mouseEnabled: true }, [
  group('box_middle', SIZE, [frame('stripTab'), frame('stripTabOn', 'img_middleOn', { visible: false })]),
  group('box_end', { ...SIZE, anchorX: 0.5, x: 69, visible: false }, [
    frame('stripEnd'),
    frame('stripEndOn', 'img_endOn', { visible: false }),
  ]),
  caption('lbl_name', { fontSize: 23, centerX: 0, centerY: -1, maxWidth: 128 }),
  itemRed({ right: 2, top: 2 }),
]);

export const sample: Sample = { lbl_name: '无尽之塔' };
