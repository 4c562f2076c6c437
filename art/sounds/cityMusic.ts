import { A, Bm, D, Em, F_SHARP_MINOR, G } from './chords';
import { broken, held, join, type Sounds } from './compose';
import { choir, clarinet, flute, hiss, horns, violas, violins } from './ensemble';
import { bass, celesta, lute } from './instruments';
import { Loop } from './Loop';

const home = [D, Bm, G, A, D, G, A, D];
const hills = [Bm, G, D, A, Bm, Em, G, A];
const valley = [G, A, F_SHARP_MINOR, Bm, G, Em, A, A];
/** Home, with an end that leads back to the beginning. */
const dusk = [D, Bm, G, A, Bm, Em, G, A];

const low = join(
  'A4 2, B4 1, D5 2, F#5 1, E5 1.5, D5 .5, B4 1, A4 3',
  'F#4 1, A4 1, D5 1, B4 2, G4 1, A4 1, C#5 1, E5 1, D5 3',
);
const high = join(
  'F#5 2, E5 1, D5 2, B4 1, G4 1, B4 1, D5 1, C#5 3',
  'A4 1, D5 1, E5 1, G5 1.5, F#5 .5, D5 1, E5 1, C#5 1, A4 1, D5 3',
);
const call = join(
  'F#4 2, D4 1, G4 2, B4 1, A4 1.5, F#4 .5, D4 1, E4 3',
  'D4 1, F#4 1, B4 1, G4 1.5, F#4 .5, E4 1, G4 1, B4 1, D5 1, C#5 2, E4 1',
);
const answer = '- 3, B5 2, A5 1, F#5 3, E5 3, - 3, G5 2, F#5 1, D5 3, E5 2, C#5 1';
const stream = join(
  'F#5 1, E5 .5, D5 .5, A4 1, D5 1, C#5 .5, B4 .5, F#4 1, B4 1, D5 .5, B4 .5, G4 1, A4 1.5, C#5 .5, E5 1',
  'F#5 1, A5 1, F#5 1, G5 1, D5 .5, B4 .5, D5 1, E5 1, C#5 .5, D5 .5, E5 1, D5 3',
);
const meadow = join(
  'B4 2, D5 1, C#5 2, E5 1, A4 1.5, C#5 .5, F#5 1, D5 2, B4 1',
  'G4 1, B4 1, D5 1, E5 1.5, D5 .5, B4 1, C#5 2, D5 1, E5 3',
);
const evening = join('F#5 3, D5 3, B4 2, D5 1, C#5 3', 'D5 2, F#5 1, G5 2, E5 1, D5 1, B4 1, G4 1, A4 3');
const glints = 'D6 3, - 3, B5 3, - 3, A5 3, - 3, E6 3, D6 3';

/** The city by day: a slow round whose tune wanders from player to player. */
function city(): Loop {
  const beat = 0.56;
  const part = 8 * 3 * beat;
  const parts = [home, home, hills, home, valley, hills, dusk];
  const music = new Loop(parts.length * part);
  for (const [i, chords] of parts.entries()) {
    const from = i * part;
    const isCalm = chords === dusk || i === 3;
    music
      .play(broken(chords, '0 .5, 1 .5, 2 .5, 1 .5, 2 .5, 1 .5'), lute, beat, { from, loud: 0.4, ring: 4, pan: -0.35 })
      .play(held(chords, 3, [0]), bass, beat, { from, loud: 0.4, ring: 1 })
      .play(held(chords, 3, [1]), violas, beat, { from, loud: isCalm ? 0.22 : 0.3, ring: 1.25, pan: 0.6 })
      .play(held(chords, 3, [2]), violins, beat, { from, loud: isCalm ? 0.2 : 0.28, ring: 1.25, pan: -0.6 });
    if (!isCalm) music.beat('..o.o.', 8, beat, hiss(0.12, 45), { from, loud: 0.25, pan: 0.45 });
  }
  const at = (index: number, loud: number, pan: number, ring = 1.05) => ({ from: index * part, loud, pan, ring });
  return music
    .play(low, flute, beat, at(0, 0.75, 0.15))
    .play(high, flute, beat, at(1, 0.75, 0.15))
    .play(glints, celesta, beat, at(1, 0.2, 0.7, 1.5))
    .play(call, horns, beat, at(2, 0.65, -0.2))
    .play(stream, celesta, beat, at(3, 0.42, 0.3, 3))
    .play(meadow, clarinet, beat, at(4, 0.65, -0.15))
    .play(held(valley, 3, [1, 2]), choir, beat, at(4, 0.2, 0, 1.2))
    .play(call, horns, beat, at(5, 0.55, -0.25))
    .play(answer, flute, beat, at(5, 0.5, 0.35))
    .play(evening, clarinet, beat, at(6, 0.5, -0.1))
    .play(evening, lute, beat, at(6, 0.3, 0.4, 3));
}

export default { music_city: city } satisfies Sounds;
