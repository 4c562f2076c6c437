import { frame, heading, item, list } from '../../kit';

export default item('app/view/halo/HaloCareerItem', { width: 654, height: 127 }, [
  frame('rowNight'),
  heading('lbl_name', { x: 20, y: 8 }),
  list('m_list', {
    cell: 'app/view/halo/CareerSmallItem',
    direction: 'horizontal',
    rows: 1,
    width: 620,
    height: 80,
    x: 17,
    y: 42,
  }),
]);
