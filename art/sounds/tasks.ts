import { make, type Sounds } from './compose';
import { celesta, drum, horn, strings, whoosh } from './instruments';

export default {
  /** The boot camp's reveille. */
  camp_bugle: () =>
    make(1.6, track =>
      track
        .play('G4 1, C5 1, E5 1, C5 1, G5 5', horn, 0.12, { loud: 0.7 })
        .add(0, drum(160, 0.1), 0.5)
        .add(0.48, drum(120, 0.25), 0.6),
    ),
  /** A cloak in the night wind. */
  dark_walker: () =>
    make(2, track =>
      track
        .add(0, whoosh(300, 1400, 0.8), 0.5)
        .play('D3+A3+F4 8', strings, 0.18, { loud: 0.6 })
        .play('A5 2, F5 2, E5 2, D5 4', celesta, 0.12, { ring: 4, loud: 0.45 }),
    ),
} satisfies Sounds;
