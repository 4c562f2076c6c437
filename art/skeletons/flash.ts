import type { SkeletonFile } from '#formats/skeleton';
import { skeleton } from './skeleton';

/** White flash over the whole screen. At its label it covers everything, and the game swaps the content beneath. */
const flash = (): SkeletonFile =>
  skeleton(
    {
      add_light: { picture: 'glow', scale: 2, alpha: 0 },
      add_heart: { picture: 'glow', scale: 2, alpha: 0 },
      add_rays: { picture: 'rays', colour: '#ffe6a0', scale: 0.5, alpha: 0 },
    },
    {
      '1': {
        length: 1100,
        labels: [[360, 'eventName']],
        moves: {
          add_light: {
            scale: '0 2, 320 40 quad.in',
            alpha: '0 0, 120 1, 480 1, 1100 0 quad.out',
          },
          add_heart: {
            scale: '0 1, 340 26 cubic.in',
            alpha: '0 0, 60 1, 480 1, 900 0',
          },
          add_rays: {
            scale: '0 0.5, 320 4 quad.in',
            turn: '0 0, 1100 40',
            alpha: '0 0, 160 1, 420 0',
          },
        },
      },
    },
  );

export default { 'zhaohuan/whiteLight': flash };
