import { caption, frame, group, item, part, redDot, type Sample } from '../../kit';

const SIZE = { width: 226, height: 80 };

/** Tasks on the road to the next prize. */
export default item('app/view/hangUp/TaskRoad', SIZE, [
  group('box', { ...SIZE, x: 0, y: 0, pressed: true }, [
    frame('inset', { left: 30, right: 0, top: 6, height: 66, alpha: 0.9 }),
    part('app/components/extend/ItemIcon', 'icon', { scaleX: 0.65, scaleY: 0.65, mouseEnabled: false }),
    caption({ text: '冒险之路', fontSize: 21, color: 'gold', x: 92, y: 10 }),
    part('app/components/base/Progress', 'bar', { x: 88, y: 40, width: 128 }),
    redDot('img_red', { right: -8, top: -8 }),
  ]),
]);

export const sample: Sample = {
  icon: { setItemJSON: { attr: 2, id: 11003, num: 5 } },
  bar: { max: 8, value: 5, setText: '' },
};
