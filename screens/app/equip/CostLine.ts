import { frame, item, part, rich } from '../../kit';

export default item('app/view/equip/comp/CostLine', { width: 264, height: 46, ground: 'paper' }, [
  frame('insetPaper'),
  part('app/components/extend/ItemIcon', 'icon', { width: 44, height: 44, x: 4, centerY: 0 }),
  rich('lbl_amount', { fontSize: 22, width: 210, align: 'center', x: 48, centerY: 0 }),
]);
