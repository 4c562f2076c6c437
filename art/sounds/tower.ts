import { make, type Sounds } from './compose';
import { bass, celesta, drum, flute, strings, whoosh } from './instruments';
import { pitch } from './Track';

export default {
  /** Wind, and two strokes of a bell far above. */
  tower_bell: () =>
    make(2.4, track =>
      track
        .add(0, whoosh(300, 900, 1.6), 0.35)
        .add(0.05, bass(pitch('G2'), 1.2), 0.4)
        .play('G4+D5 3, C4+G4 6', celesta, 0.18, { ring: 3, loud: 0.6 }),
    ),
  /** Stone slides, and comes to rest. */
  tower_door: () => make(0.9, track => track.add(0, whoosh(350, 900, 0.4), 0.9).add(0.3, drum(110, 0.3), 0.6)),
  /** Notes that climb over a held chord. */
  tower_chime: () =>
    make(2.2, track =>
      track
        .play('E4+B4 14', strings, 0.1, { loud: 0.4 })
        .play('E5 1, B5 1, E6 1, F#6 1, B6 6', celesta, 0.1, { ring: 4, loud: 0.5 })
        .add(0.5, flute(pitch('B5'), 0.9), 0.25),
    ),
} satisfies Sounds;
