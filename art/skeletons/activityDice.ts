import { skeleton, swing } from './skeleton';

const face = (pips: number) => `pack/activity/fish6222/act6222_${pips}.png` as const;

/** The dice of the board game: an idle clip, and "roll" for a throw. */
const dice = () =>
  skeleton(
    { add_glow: { picture: 'glow', colour: '#ffe08a', scale: 1.8 }, '0': { picture: face(6) } },
    {
      newAnimation: {
        length: 1600,
        moves: {
          add_glow: { alpha: swing(0.3, 0.8, 1600) },
          '0': { turn: swing(-7, 7, 1600), scale: swing(1, 1.06, 1600) },
        },
      },
      roll: {
        length: 400,
        moves: {
          '0': {
            y: '0 0, 200 -50 quad.out, 400 0 quad.in',
            turn: '0 0, 400 360',
            picture: [3, 5, 1, 4, 2, 6].map((pips, i) => [66 * i, face(pips)]),
          },
        },
      },
    },
  );

export default { 'TouZi/TouZi': dice };
