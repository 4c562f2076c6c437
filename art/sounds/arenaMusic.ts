import { Am, C, D, Em, F, G } from './chords';
import { broken, held, join, type Sounds } from './compose';
import { bigDrum, clarinet, flute, hiss, horns, violas, violins } from './ensemble';
import { bass, drum, lute } from './instruments';
import { Loop } from './Loop';

const march = join(
  'D4 1, G4 1, B4 1.5, A4 .5, C5 1, A4 1, F4 2, G4 1, E4 .5, G4 .5, C5 2, B4 1.5, A4 .5, G4 2',
  'B4 1, B4 .5, C5 .5, D5 2, E5 1, D5 .5, C5 .5, G4 2, A4 1, F#4 1, A4 1, C5 1, B4 1, D5 1, G4 2',
);
const echo = 'G5 1, B5 1, D6 2, E6 1.5, D6 .5, C6 1, E6 1, D6 1, C6 1, A5 1, F#5 1, G5 3, - 1';
const parade = join(
  'E5 1, G5 1, E5 2, D5 1, B4 1, G4 2, C5 1.5, B4 .5, A4 1, C5 1, B4 1, A4 1, F#4 2',
  'E5 1.5, D5 .5, C5 1, E5 1, D5 1.5, B4 .5, G4 2, A4 1, C5 1, E5 1, C5 1, D5 1, F#5 1, A5 2',
);

/** The arena: a march for horns and lute, with a second tune for the winds. */
function arena(): Loop {
  const beat = 0.5;
  const bar = 4 * beat;
  const chords = [...[G, F, C, G, Em, C, D, G], ...[Em, C, D, G], ...[C, G, Am, D, C, G, Am, D]];
  const steps = broken(chords, '0+1+2 1, - 1, 0+1+2 1, - 1');
  return new Loop(chords.length * bar)
    .play(steps, lute, beat, { loud: 0.42, ring: 2.4, pan: -0.4 })
    .play(broken(chords, '0 2, 0 2'), bass, beat, { loud: 0.55, ring: 1 })
    .play(held(chords, 4, [0, 1]), violas, beat, { loud: 0.24, ring: 1.1, pan: 0.6 })
    .play(held(chords, 4, [2]), violins, beat, { loud: 0.28, ring: 1.1, pan: -0.6 })
    .play(march, horns, beat, { loud: 0.75, ring: 1, pan: 0.1 })
    .play(echo, flute, beat, { from: 8 * bar, loud: 0.5, ring: 1.05, pan: 0.3 })
    .play(parade, clarinet, beat, { from: 12 * bar, loud: 0.6, ring: 1.05, pan: -0.2 })
    .play(parade, flute, beat, { from: 12 * bar, loud: 0.35, ring: 1.05, pan: 0.35 })
    .beat('x...x.xo', chords.length, beat, bigDrum(74, 0.6), { loud: 0.65 })
    .beat('..x...x.', chords.length, beat, drum(210, 0.16), { loud: 0.4, pan: 0.3 })
    .beat('..o.o.oo', chords.length, beat, hiss(0.1, 50), { loud: 0.3, pan: -0.5 });
}

export default { music_arena: arena } satisfies Sounds;
