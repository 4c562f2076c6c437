import { make, type Sounds } from './compose';
import { celesta, drum, flute, horn, strings, whoosh } from './instruments';
import { pitch } from './Track';

export default {
  /** A spirit settles on its hero. */
  spirit_wear: () =>
    make(1.2, track =>
      track
        .add(0, whoosh(1800, 400, 0.3), 0.4)
        .add(0.25, drum(110, 0.2), 0.6)
        .play('A3 2, A3+E4 5', horn, 0.12, { loud: 0.6 }),
    ),
  /** A lamp rises to a bell and a flute. */
  spirit_pray: () =>
    make(2, track =>
      track
        .add(0, celesta(pitch('E5'), 1.6), 0.6)
        .play('E4+B4 8', strings, 0.18, { loud: 0.5 })
        .play('B4 1, E5 1, F#5 1, B5 5', flute, 0.14, { loud: 0.6 }),
    ),
  /** Water runs over the piece. */
  spirit_baptize: () =>
    make(1, track =>
      track
        .add(0, whoosh(500, 2600, 0.35), 0.35)
        .play('E6 1, B6 1, G#6 1, E7 4', celesta, 0.07, { ring: 4, loud: 0.5 }),
    ),
} satisfies Sounds;
