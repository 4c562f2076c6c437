import { image, item, part } from '../../kit';

const arrow = (name: string, picture: string, x: number) =>
  image(name, { src: `pack/gear/${picture}.png`, width: 46, height: 46, x, pressed: true });

export default item('app/view/equip/comp/CountChooser', { width: 368, height: 46, mouseThrough: true }, [
  arrow('img_min', 'least', 0),
  part('app/components/extend/Selector', 'com_selector', { x: 54 }),
  arrow('img_max', 'most', 322),
  part('app/components/extend/NumInput', 'com_numIn', { x: -8, y: -344, visible: false }),
]);
