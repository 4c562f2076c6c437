import { group, image, item, part, type Sample } from '../kit';

/** The player's head on the map, over the pin that marks the stage. */
export default item('app/view/hangUp/MapFriend', { width: 60, height: 86 }, [
  image({ src: 'pack/a__hangUp/pin.png', centerX: 0, bottom: -2 }),
  part('app/components/extend/HeadComp', 'head', { x: 0, y: 0, scaleX: 0.5, scaleY: 0.5 }),
  group('swordPos', { x: 56, y: 46 }),
]);

export const sample: Sample = { head: { setHead: 10001, setLvShow: false } };
