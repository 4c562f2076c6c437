import { skeleton } from './skeleton';

/** The pulsing fight button of the boss room. */
const fightButton = () =>
  skeleton(
    { add_glow: { picture: 'glow', colour: '#ff8a3c', scale: 1.9 }, button: { picture: 'pack/worldBoss/fight.png' } },
    {
      '1': {
        length: 1400,
        moves: {
          add_glow: { alpha: '0 0.4, 200 0.9, 1400 0.4' },
          button: { scale: '0 1, 200 1.08 quad.out, 700 1 sine.inOut' },
        },
      },
    },
  );

export default { 'hu_fight/hu_fight': fightButton };
