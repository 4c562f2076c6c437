import type { SkeletonFile } from '#formats/skeleton';
import { burst } from './burst';
import { type Motion, skeleton } from './skeleton';

/** Turns over a prize with a flash. The game assigns frame and picture to the two "replace" slots. */
function turningPrize(): SkeletonFile {
  const { pieces, moves } = burst(240, 0.42);
  const turn = { scaleX: '0 0, 90 -.6, 180 0, 270 1.1 quad.out, 360 1', alpha: '0 0, 180 0, 181 1' };
  return skeleton(
    { ...pieces, card: {}, replace1: { on: 'card', picture: '' }, replace: { on: 'card', picture: '' } },
    {
      '1': {
        length: 780,
        labels: [[360, 'showInfo']],
        moves: {
          ...moves,
          card: { scaleX: turn.scaleX },
          replace1: { alpha: turn.alpha },
          replace: { alpha: turn.alpha },
        },
      },
    },
  );
}

const FRONT = ['KaKuang', 'Guai', '0', 'ZY'];
/** Swaps back and front at `from` ms, when the card is edge-on and neither side is visible. */
const shown = (from: number): Motion['moves'] =>
  Object.fromEntries([
    ...FRONT.map(name => [name, { alpha: `0 0, ${from} 0, ${from + 1} 1` }]),
    ['back', { alpha: `0 1, ${from} 1, ${from + 1} 0` }],
  ]);

/** A summoned hero's card. Clips: "1" deals it, "2" turns it over, "3" shakes it first, for rare heroes. */
function heroCard(): SkeletonFile {
  const small = burst(190, 0.5);
  const great = burst(840, 0.9);
  const hidden = shown(1e5);
  return skeleton(
    {
      ...small.pieces,
      card: {},
      KaKuang: { on: 'card', picture: '' },
      Guai: { on: 'card', picture: '' },
      '0': { on: 'card', picture: '' },
      ZY: { on: 'card', picture: '', at: [-44, -66], scale: 0.86 },
      back: { on: 'card', picture: 'cardBack' },
      add_edge: { on: 'card', picture: 'cardEdge', colour: '#ffd24a', alpha: 0 },
    },
    {
      '1': {
        length: 420,
        labels: [[420, 'eff1']],
        moves: {
          ...hidden,
          card: {
            y: '0 -260, 300 0 quad.in, 360 -14 quad.out, 420 0 quad.in',
            turn: '0 -30, 300 0',
            scale: '0 .5, 300 1',
          },
        },
      },
      '2': {
        length: 740,
        labels: [[420, 'ani2Over']],
        moves: { ...small.moves, ...shown(190), card: { scaleX: '0 1, 190 0 quad.in, 360 1.08 quad.out, 420 1' } },
      },
      '3': {
        length: 1500,
        labels: [
          [860, 'turnEff'],
          [1500, 'turnOver'],
        ],
        moves: {
          ...great.moves,
          ...shown(840),
          card: {
            turn: '0 0, 80 -5, 160 5, 240 -6, 320 6, 400 -7, 480 7, 560 -4, 640 0',
            scaleX: '0 1, 640 1.16, 840 0 quad.in, 1040 1.2 quad.out, 1200 1',
            scaleY: '0 1, 640 1.16, 1040 1.16, 1200 1',
          },
          add_edge: { alpha: '0 0, 640 1, 840 1, 1300 .6' },
        },
      },
    },
  );
}

export default { 'PropTurnEff/PropTurnEff': turningPrize, 'chouka/ChouKa': heroCard };
