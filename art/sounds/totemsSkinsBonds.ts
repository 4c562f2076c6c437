import { make, type Sounds } from './compose';
import { celesta, drum, flute, horn, lute, shaker, strings, whoosh } from './instruments';

export default {
  /** Two wooden beats and a short flute call. */
  totem_up: () =>
    make(0.9, track =>
      track.add(0, drum(150, 0.14), 0.6).add(0.1, drum(200, 0.14), 0.5).play('D5 1, A5 4', flute, 0.09, { loud: 0.55 }),
    ),
  /** A drum roll under a horn call. */
  totem_stage: () =>
    make(2, track =>
      track
        .add(0, drum(80, 0.3), 0.7)
        .add(0.15, drum(95, 0.3), 0.6)
        .add(0.45, drum(65, 0.6), 0.8)
        .play('D3 1, A3 2, D4+A4 7', horn, 0.15, { loud: 0.6 }),
    ),
  /** Cloth swings, and something sparkles. */
  skin_wear: () =>
    make(1.1, track =>
      track
        .add(0, whoosh(900, 3200, 0.25), 0.4)
        .add(0.18, shaker(0.12), 0.3)
        .play('G5 1, B5 1, D6 1, G6 4', celesta, 0.08, { ring: 4, loud: 0.5 }),
    ),
  /** Single notes join in a chord. */
  bond_join: () =>
    make(1.6, track =>
      track
        .play('C4 1, G4 1, E5 1, C4+G4+E5 5', lute, 0.13, { ring: 3, loud: 0.6 })
        .play('C4+G4 8', strings, 0.15, { loud: 0.35 }),
    ),
} satisfies Sounds;
