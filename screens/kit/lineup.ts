import { digits, group, image, type Part, type Place, part, row } from './index';

const EDITOR = 'app/view/battleSet/comp/';
const PICTURES = 'pack/battleSet/';

/** Where the six places of a formation stand on its slot area. */
export const PLACES = [0, 1, 2, 3, 4, 5].map(i => ({ x: (i % 3) * 139, y: Math.floor(i / 3) * 141 }));

/**
 * A formation that is being set: its six places in the slot area `box_team`, its halo and its power. `totem` goes below the
 * halo, at 542, 170; `above` covers the places.
 */
export const lineup = (place: Place, totem: Part[], above: Part[] = []): Part =>
  group({ width: 718, height: 384, ...place }, [
    image({ src: 'res/assets/aimages/bg/bs_ground.png', x: 18, width: 682, height: 384 }),
    image({ src: `${PICTURES}bs_front.png`, x: 30, y: 30 }),
    image({ src: `${PICTURES}bs_back.png`, x: 30, y: 171 }),
    group('box_team', { x: 80, y: 20, width: 422, height: 290, mouseEnabled: true }, [
      ...PLACES.map((place, i) => part(`${EDITOR}BattleHeroItem`, `hero${i + 1}`, place)),
      ...above,
    ]),
    part(`${EDITOR}BattleHaloComp2`, 'com_halo', { x: 532, y: 26, scaleX: 1.3, scaleY: 1.3 }),
    ...totem,
    row({ gap: 2, centerX: 0, y: 324, height: 50 }, [
      image({ src: `${PICTURES}bs_power.png` }),
      digits('com_power', { font: 'power' }),
    ]),
  ]);
