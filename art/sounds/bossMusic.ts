import { Ab, Bb, Cm, Db, Fm, G } from './chords';
import { broken, held, join, type Sounds } from './compose';
import { bell, bigDrum, choir, hiss, horns, trombones, violas, violins } from './ensemble';
import { bass, drum } from './instruments';
import { Loop } from './Loop';
import { pitch } from './Track';

const giant = [Cm, Cm, Ab, G, Cm, Db, Fm, G];
const heroes = [Ab, Bb, Cm, Cm, Ab, Bb, G, G];
const dread = [Cm, Db, Fm, G];

const steps = join(
  'C3 1.5, D3 .5, Eb3 2, G3 3, F3 .5, Eb3 .5, Eb3 2, C3 1, D3 .5, Eb3 .5, D3 3, B2 1',
  'C3 1.5, D3 .5, Eb3 1, G3 1, Ab3 3, F3 1, Ab3 1.5, G3 .5, F3 1, Ab3 1, G3 4',
);
const defiance = join(
  'C4 2, Eb4 2, F4 1.5, Eb4 .5, D4 2, Eb4 1.5, D4 .5, C4 1, G3 1, C4 4',
  'C4 1, Eb4 1, Ab4 2, G4 1.5, F4 .5, D4 1, F4 1, G4 3, F4 1, D4 2, B3 2',
);
const above = 'G5 4, F5 3, Ab5 1, Ab5 2, F5 2, D5 2, B4 2';

/** A boss: slow steps of low brass, a choir, and a bell that tolls. */
function boss(): Loop {
  const beat = 0.6;
  const bar = 4 * beat;
  const part = 8 * bar;
  const music = new Loop(2 * part + dread.length * bar);
  for (const [i, chords] of [giant, heroes, dread].entries()) {
    const from = i * part;
    const isQuiet = chords === dread;
    const run = '0 .5, 0 .25, 0 .25, 1 .5, 0 .5, 0 .5, 0 .25, 0 .25, 2 .5, 1 .5';
    music
      .play(broken(chords, run), violas, beat, { from, loud: 0.45, ring: 1.5, pan: 0.45 })
      .play(held(chords, 4, [0, 2]), choir, beat, { from, loud: isQuiet ? 0.5 : 0.38, ring: 1.1, pan: -0.3 })
      .play(held(chords, 4, [1]), choir, beat, { from, loud: 0.38, ring: 1.1, pan: 0.4 })
      .play(held(chords, 2, [0]), bass, beat, { from, loud: 0.5, ring: 1 })
      .beat(isQuiet ? 'x.......' : 'x..xx...', chords.length, beat, bigDrum(48, 1.4), { from, loud: 0.85 })
      .beat(isQuiet ? '..o...oo' : '..o..oxo', chords.length, beat, bigDrum(82, 0.7), { from, loud: 0.5, pan: -0.4 })
      .beat('...o..o.', chords.length, beat, drum(150, 0.25), { from, loud: 0.3, pan: 0.5 })
      .add(from, bell(pitch('C4'), 4.5), 0.55, 0.2)
      .add(from, hiss(3, 1.8), 0.45, 0.3)
      .add(from + chords.length * bar - 1.8, hiss(2, 6, 1.8), 0.3, -0.3);
  }
  return music
    .play(steps, trombones, beat, { loud: 0.8, ring: 1, pan: -0.1 })
    .play(defiance, horns, beat, { from: part, loud: 0.85, ring: 1.02, pan: 0.1 })
    .play(held(heroes, 4, [0]), trombones, beat, { from: part, loud: 0.45, ring: 0.95, pan: -0.25 })
    .play(above, violins, beat, { from: 2 * part, loud: 0.42, ring: 1.1, pan: -0.35 });
}

export default { music_boss: boss } satisfies Sounds;
