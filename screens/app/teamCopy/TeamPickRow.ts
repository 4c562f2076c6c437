import { frame, item, label, list, type Sample } from '../../kit';
import { headOf } from '../../kit/teamCopy';
import { sample as hero } from './TeamHeroSetItem';

export default item('app/view/teamCopy/TeamPickRow', { width: 718, height: 172, ground: 'paper' }, [
  frame('row'),
  label('lbl_name', { fontSize: 20, x: 20, y: 8 }),
  headOf('com_head', 88, { x: 18, y: 44 }),
  label('lbl_count', { fontSize: 22, color: 'good', width: 88, align: 'center', x: 18, y: 136 }),
  list('list_hero', {
    cell: 'app/view/teamCopy/TeamHeroSetItem',
    direction: 'horizontal',
    rows: 1,
    gapX: 8,
    x: 122,
    y: 46,
    width: 582,
    height: 121,
    headroom: 8,
  }),
]);

export const sample: Sample = {
  com_head: { setHead: 10005 },
  lbl_name: '芝士就是力量',
  lbl_count: '1/2',
  list_hero: [hero, hero, hero, hero, hero],
};
