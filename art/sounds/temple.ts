import { make, type Sounds } from './compose';
import { bass, celesta, drum, horn, strings, whoosh } from './instruments';
import { pitch } from './Track';

export default {
  /** A heavy door, and a low chord in the hall behind it. */
  temple_gate: () =>
    make(2.2, track =>
      track
        .add(0, drum(55, 0.7), 0.8)
        .add(0.05, celesta(pitch('D4'), 1.6), 0.5)
        .play('D3+F3+A3 8', strings, 0.2, { loud: 0.7 }),
    ),
  temple_heal: () => make(1, track => track.play('D6 1, F#6 1, A6 1, D7 4', celesta, 0.07, { ring: 4, loud: 0.6 })),
  /** A hiss, and notes that sink. */
  temple_poison: () =>
    make(1.2, track =>
      track.add(0, whoosh(3000, 500, 0.7), 0.6).play('A4 1, G#4 1, F4 1, D4 4', celesta, 0.11, { ring: 3, loud: 0.5 }),
    ),
  boss_roar: () =>
    make(2, track =>
      track
        .add(0, drum(48, 0.6), 0.8)
        .add(0.1, whoosh(500, 120, 1.3), 0.6)
        .add(0.1, bass(pitch('D2'), 1.3), 0.6)
        .play('D3+G#3 7', horn, 0.18, { loud: 0.6 }),
    ),
} satisfies Sounds;
