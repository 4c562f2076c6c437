import { frame, item, rich, type Sample, sprite } from '../../../kit';

export default item(
  'app/view/warSpirit/compose/WarSpiritComposeRandomItem',
  { width: 280, height: 52, ground: 'night', mouseEnabled: true },
  [
    frame('inset'),
    sprite('checkBox', { x: 10, centerY: 0 }),
    sprite('tick', 'img_tick', { x: 10, centerY: 0 }),
    rich('lbl_attr', { fontSize: 22, x: 56, y: 12, width: 220 }),
  ],
);

export const sample: Sample = { lbl_attr: '暴击伤害: +3.2%' };
