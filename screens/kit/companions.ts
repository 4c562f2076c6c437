import { type Part, part } from './node';
import { image } from './pictures';
import { label } from './texts';
import { item } from './windows';

/** A friend or guild member in a grid: head, name, and the mark that tells which of the two. */
export const companionCell = (type: string): Part =>
  item(type, { width: 136, height: 150, ground: 'paper' }, [
    part('app/components/extend/HeadComp', 'com_head', { x: 20, y: 14, scaleX: 0.8, scaleY: 0.8 }),
    image('img_relation', { x: 10, y: 80 }),
    label('lbl_name', { fontSize: 20, centerX: 0, y: 120 }),
  ]);
