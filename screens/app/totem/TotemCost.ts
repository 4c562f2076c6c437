import { frame, group, image, item, label, type Part } from '../../kit';

const box = (n: number, x: number): Part =>
  group({ x, width: 200, height: 44 }, [
    frame('insetPaper'),
    image(`img_cost${n}`, { width: 44, height: 44, x: 6 }),
    label(`lbl_cost${n}`, { x: 60, centerY: 0 }),
  ]);

export default item('app/view/totem/TotemCost', { width: 424, height: 44, ground: 'paper' }, [box(1, 0), box(2, 224)]);
