import { type Motion, type Piece, skeleton } from './skeleton';

const VIOLET = '#d9a8ff';
const TURN_MS = 6000;
const RISE_MS = 2400;
const SPARKS = 9;

/** The rune circle above the altar. It looks the same after every 60 degrees, so one loop turns it by that. */
const idle = () =>
  skeleton(
    {
      add_glow: { picture: 'glow', colour: '#9a55ea', scale: 1.6 },
      add_runes: { picture: 'pack/heroGrowth/rune_circle.png', colour: VIOLET, scale: 0.8 },
    },
    { '1': { length: TURN_MS, moves: { add_runes: { turn: `0 0, ${TURN_MS} 60` } } } },
  );

/** Sparks that rise from the altar, one after the other. */
function sparks() {
  const pieces: Record<string, Piece> = {};
  const moves: Motion['moves'] = {};
  for (let i = 0; i < SPARKS; i++) {
    const from = 1 + 130 * ((i * 4) % SPARKS);
    const to = from + RISE_MS / 2;
    pieces[`add_spark${i}`] = { picture: 'spark', colour: VIOLET, at: [(i - 4) * 36, 0], alpha: 0 };
    moves[`add_spark${i}`] = { y: `0 60, ${from} 60, ${to} -160`, alpha: `0 0, ${from} 0, ${from + 300} 1, ${to} 0` };
  }
  return skeleton(pieces, { '1': { length: RISE_MS, moves } });
}

export default { 'fengjiefazhen/FenJieFaZhen_DaiJi': idle, 'fengjiefazhen/FenJieFaZhen_FenJie': sparks };
