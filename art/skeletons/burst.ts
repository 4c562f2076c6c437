import { rng } from '../draw/random';
import type { Motion, Piece } from './skeleton';

const FEATHERS = 10;
const STREAKS = 14;
const COLOURS = ['#ffd24a', '#ffffff', '#ff9a5a'];

export interface Parts {
  pieces: Record<string, Piece>;
  moves: Motion['moves'];
}

/** A flash, a ring and streaks of light. Starts at `start` ms and lasts 540 ms. */
export function burst(start = 0, size = 1): Parts {
  const random = rng(11);
  const at = (ms: number) => Math.round(start + ms);
  const pieces: Parts['pieces'] = {
    add_flash: { picture: 'glow', colour: '#fff0c0', alpha: 0 },
    add_ring: { picture: 'ring', colour: '#ffd24a', alpha: 0 },
  };
  const moves: Parts['moves'] = {
    add_flash: {
      scale: `${at(0)} ${0.6 * size}, ${at(120)} ${4.4 * size} quad.out, ${at(520)} ${3 * size}`,
      alpha: `${at(0)} 0, ${at(60)} 1, ${at(520)} 0`,
    },
    add_ring: {
      scale: `${at(0)} ${0.3 * size}, ${at(460)} ${4.2 * size} cubic.out`,
      alpha: `${at(0)} 0, ${at(50)} 1, ${at(180)} .8, ${at(460)} 0`,
    },
  };
  for (let i = 0; i < STREAKS; i++) {
    const turn = (i * 360) / STREAKS + random() * 14;
    const angle = ((turn - 90) * Math.PI) / 180;
    const x = Math.cos(angle) * size;
    const y = Math.sin(angle) * size;
    const far = 170 + random() * 90;
    const end = 380 + random() * 160;
    pieces[`add_streak${i}`] = { picture: 'streak', colour: COLOURS[i % COLOURS.length], turn, alpha: 0 };
    moves[`add_streak${i}`] = {
      x: `${at(0)} ${x * 30}, ${at(end)} ${x * far} cubic.out`,
      y: `${at(0)} ${y * 30}, ${at(end)} ${y * far} cubic.out`,
      scaleX: `${at(0)} ${size}`,
      scaleY: `${at(0)} ${0.3 * size}, ${at(140)} ${1.5 * size}, ${at(end)} ${0.2 * size}`,
      alpha: `${at(0)} 0, ${at(40)} 1, ${at(end - 140)} .9, ${at(end)} 0`,
    };
  }
  return { pieces, moves };
}

/** Golden feathers that fly up and drift down. Starts at `start` ms and lasts 1340 ms. */
export function feathers(start = 0): Parts {
  const random = rng(5);
  const at = (ms: number) => start + ms;
  const parts: Parts = { pieces: {}, moves: {} };
  for (let i = 0; i < FEATHERS; i++) {
    const side = i % 2 ? 1 : -1;
    const x = side * (60 + random() * 200);
    const top = -60 - random() * 130;
    const sway = side * 26;
    parts.pieces[`feather${i}`] = { picture: 'feather', alpha: 0, scale: 0.5 + random() * 0.35 };
    parts.moves[`feather${i}`] = {
      x: `${at(0)} 0, ${at(420)} ${x} cubic.out, ${at(840)} ${x + sway} sine.inOut, ${at(1340)} ${x - sway} sine.inOut`,
      y: `${at(0)} 0, ${at(420)} ${top} cubic.out, ${at(1340)} ${top + 240} sine.in`,
      turn: `${at(0)} 0, ${at(420)} ${side * 70}, ${at(840)} ${side * 20} sine.inOut, ${at(1340)} ${side * 110} sine.inOut`,
      alpha: `${at(0)} 0, ${at(50)} 1, ${at(990)} 1, ${at(1340)} 0`,
    };
  }
  return parts;
}
