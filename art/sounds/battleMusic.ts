import { A, Bb, C, Dm, F, Gm } from './chords';
import { broken, held, join, type Sounds } from './compose';
import { bigDrum, choir, hiss, horns, trombones, violas, violins } from './ensemble';
import { bass, drum, lute } from './instruments';
import { Loop } from './Loop';

const charge = [Dm, Dm, Bb, C, Dm, Dm, Gm, A];
const banners = [Bb, C, Dm, Dm, Bb, C, A, A];
const clash = [Gm, Dm, Bb, F, Gm, Dm, A, A];

const tune = join(
  'D4 1.5, E4 .5, F4 2, A4 1.5, G4 .5, F4 1, E4 1, F4 1.5, D4 .5, Bb3 2, C4 1, E4 1, G4 2',
  'A4 1.5, A4 .5, D5 2, C5 1, A4 1, F4 2, G4 1, Bb4 1, D5 2, C#5 1, A4 1, E4 2',
);
const second = join(
  'D5 2, A4 1, F4 1, E4 1.5, F4 .5, D4 2, D5 1, C5 1, Bb4 2, G4 1, C5 1, E5 2',
  'F5 1.5, E5 .5, D5 1, A4 1, F4 1, A4 1, D5 2, Bb4 1, G4 1, D4 2, A4 1, C#5 1, E5 2',
);
const wide = join('D5 3, F5 1, E5 3, C5 1, F5 2, E5 1, D5 1, A4 4', 'D5 2, F5 2, G5 2, E5 2, A5 3, G5 1, E5 2, C#5 2');
const calls = join(
  'G4 .5, G4 .5, Bb4 1, D5 2, A4 .5, A4 .5, D5 1, F5 2, D5 1.5, C5 .5, Bb4 2, C5 1.5, Bb4 .5, A4 2',
  'Bb4 .5, Bb4 .5, D5 1, G5 2, F5 1, E5 1, D5 2, E5 1, C#5 1, A4 2, C#5 1, E5 1, A5 2',
);

/** Battle: fast low strings, drums, and horns above them. */
function battle(): Loop {
  const beat = 0.44;
  const part = 8 * 4 * beat;
  const parts = [charge, charge, banners, clash];
  const music = new Loop(parts.length * part);
  for (const [i, chords] of parts.entries()) {
    const from = i * part;
    const run = '0 .5, 0 .5, 1 .5, 0 .5, 0 .5, 2 .5, 0 .5, 1 .5';
    music
      .play(broken(chords, run), lute, beat, { from, loud: 0.55, ring: 1.6, pan: -0.4 })
      .play(broken(chords, run), violas, beat, { from, loud: 0.28, ring: 1.5, pan: 0.5 })
      .play(held(chords, 2, [0]), bass, beat, { from, loud: 0.5, ring: 1 })
      .play(held(chords, 4), violins, beat, { from, loud: 0.2, ring: 1.1, pan: -0.5 })
      .beat(i === 2 ? 'x.....o.' : 'x..ox.o.', 8, beat, bigDrum(62, 0.9), { from, loud: 0.7 })
      .beat('..x...xo', 8, beat, drum(180, 0.2), { from, loud: 0.35, pan: 0.25 })
      .beat('oxoxoxox', 8, beat, hiss(0.08, 60), { from, loud: 0.3, pan: 0.5 })
      .add(from, hiss(2.2, 2.4), 0.4, -0.3);
  }
  return music
    .play(tune, horns, beat, { loud: 0.8, ring: 1, pan: 0.1 })
    .play(second, horns, beat, { from: part, loud: 0.8, ring: 1, pan: 0.1 })
    .play(wide, violins, beat, { from: 2 * part, loud: 0.55, ring: 1.1, pan: -0.25 })
    .play(held(banners, 4, [1, 2]), choir, beat, { from: 2 * part, loud: 0.4, ring: 1.1, pan: 0.2 })
    .play(calls, horns, beat, { from: 3 * part, loud: 0.7, ring: 1, pan: 0.1 })
    .play(held(clash, 4, [0]), trombones, beat, { from: 3 * part, loud: 0.4, ring: 0.9, pan: 0.3 });
}

export default { music_battle: battle } satisfies Sounds;
