import { image, item, label, part } from '../../kit';

export default item('app/view/fetter/FetterSelectListItem', { width: 121, height: 150, ground: 'paper' }, [
  part('app/components/extend/HeroIcon', 'icon_choice'),
  image('img_mark', { src: 'pack/battleSet/bs_g.png', centerX: 0, y: 30 }),
  label('lbl_owner', { fontSize: 19, centerX: 0, y: 125 }),
]);
