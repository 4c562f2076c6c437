import { item, label, part, redDot } from '../../kit';

export default item('app/view/fetter/FetterSlot', { width: 121, height: 150, ground: 'paper', mouseEnabled: true }, [
  part('app/components/extend/HeroIcon', 'icon_slot'),
  label('lbl_owner', { fontSize: 19, centerX: 0, y: 125 }),
  redDot('img_red'),
]);
