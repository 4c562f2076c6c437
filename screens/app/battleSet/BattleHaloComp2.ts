import { image, item, type Sample } from '../../kit';

/** Where the ring has its six places. */
const places = [0, 1, 2, 3, 4, 5].map(i => {
  const turn = ((i * 60 - 90) * Math.PI) / 180;
  return { centerX: Math.round(Math.cos(turn) * 32), centerY: Math.round(Math.sin(turn) * 32) - 1 };
});

export default item('app/view/battleSet/comp/BattleHaloComp2', { width: 96, height: 96, ground: 'night' }, [
  image('img_light', {
    src: 'pack/battleSet/bs_halo_light.png',
    width: 130,
    height: 130,
    centerX: 0,
    centerY: 0,
    visible: false,
    blend: 'add',
  }),
  image('img_ring', { src: 'pack/battleSet/bs_halo.png', centerX: 0, centerY: 0 }),
  ...places.map((place, i) => image(`img_camp${i}`, { width: 26, height: 26, ...place, visible: false })),
  image('img_team', { left: -6, top: -6, visible: false }),
]);

const camp = (team: number) => ({ visible: true, src: `pack/heroType/heroType_${team}.png` });

export const sample: Sample = {
  img_camp0: camp(6),
  img_camp1: camp(1),
  img_camp2: camp(1),
  img_camp3: camp(2),
  img_camp5: camp(3),
};
