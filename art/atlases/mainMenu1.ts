import { type Sprites, sprite } from '../draw/sprite';
import { at, path } from '../draw/svg';
import { panelDark } from '../kit/panel';

/** The bubble of further buttons: its tip points to the left, at half its height. */
const mainMenu1 = (): Sprites => ({
  main1_bobg1: {
    ...sprite(
      100,
      100,
      at(14, 2, panelDark(84, 96, { beads: false })) +
        path('M20 38L2 50L20 62Z', { fill: '#7d4f22', stroke: '#0a0d1c', strokeWidth: 3, strokeLinejoin: 'round' }) +
        path('M24 40L8 50L24 60Z', { fill: '#1b2648' }),
    ),
    stretches: true,
  },
});

export default { a__mainMenu1: mainMenu1 };
