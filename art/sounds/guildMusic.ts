import { Am, Bb, C, Dm, F, Gm } from './chords';
import { broken, held, join, type Sounds } from './compose';
import { clarinet, fiddle, hiss, violas, violins } from './ensemble';
import { bass, celesta, lute } from './instruments';
import { Loop } from './Loop';

const hearth = [F, C, Dm, Bb, F, Bb, C, F];
const stories = [Dm, Am, Bb, F, Gm, Dm, C, C];

const song = join(
  'C4 1, F4 1, A4 1.5, G4 .5, G4 1, E4 1, C4 2, D4 1, F4 1, A4 1.5, Bb4 .5, A4 .5, G4 .5, F4 1, D4 2',
  'C4 1, F4 1, A4 1, C5 1, D5 1.5, C5 .5, Bb4 1, A4 1, G4 1.5, A4 .5, Bb4 1, E4 1, F4 3, - 1',
);
const tale = join(
  'F5 2, E5 .5, D5 1.5, C5 1, E5 1, A4 2, D5 1.5, C5 .5, Bb4 1, D5 1, C5 3, A4 1',
  'Bb4 1, D5 1, G5 1.5, F5 .5, F5 1, E5 .5, D5 .5, A4 2, C5 1, D5 1, E5 1, G5 1, E5 2, C5 1, - 1',
);
const embers = join(
  'A5 .5, G5 .5, F5 1, C5 2, E5 .5, F5 .5, G5 1, C5 2, F5 .5, E5 .5, D5 1, A4 2, D5 .5, F5 .5, Bb5 1, A5 1, F5 1',
  'A5 .5, G5 .5, F5 1, C5 2, D5 1, C5 .5, Bb4 .5, D5 2, E5 .5, D5 .5, C5 1, E5 1, G5 1, F5 3, - 1',
);
const hum = 'A3 4, G3 4, F3 4, D4 4, C4 4, D4 4, E4 4, F4 4';

/** The guild: an evening by the fire, where one plays and the next tells. */
function guild(): Loop {
  const beat = 0.64;
  const part = 8 * 4 * beat;
  const parts = [hearth, stories, hearth];
  const music = new Loop(parts.length * part);
  for (const [i, chords] of parts.entries()) {
    const from = i * part;
    music
      .play(broken(chords, '0 .5, 1 .5, 2 .5, 1 .5, 0 .5, 2 .5, 1 .5, 2 .5'), lute, beat, {
        from,
        loud: 0.5,
        ring: 3.5,
        pan: -0.35,
      })
      .play(broken(chords, '0 2, 1 2'), bass, beat, { from, loud: 0.42, ring: 1 })
      .play(held(chords, 4, [1]), violas, beat, { from, loud: 0.26, ring: 1.15, pan: 0.6 })
      .play(held(chords, 4, [2]), violins, beat, { from, loud: 0.22, ring: 1.15, pan: -0.6 })
      .beat('..o...o.', 8, beat, hiss(0.16, 30), { from, loud: 0.28, pan: 0.4 });
  }
  return music
    .play(song, clarinet, beat, { loud: 0.7, ring: 1.05, pan: 0.1 })
    .play(tale, fiddle, beat, { from: part, loud: 0.5, ring: 1.04, pan: 0.25 })
    .play(embers, celesta, beat, { from: 2 * part, loud: 0.42, ring: 3, pan: 0.35 })
    .play(hum, clarinet, beat, { from: 2 * part, loud: 0.4, ring: 1.02, pan: -0.15 });
}

export default { music_guild: guild } satisfies Sounds;
