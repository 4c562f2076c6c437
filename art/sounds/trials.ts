import { make, type Sounds } from './compose';
import { celesta, drum, strings, whoosh } from './instruments';

export default {
  /** A stone wheel turns and locks. */
  trial_wheel: () =>
    make(0.8, track => {
      track.add(0, whoosh(300, 700, 0.45), 0.5).add(0.45, drum(110, 0.2), 0.8);
      for (let i = 0; i < 5; i++) track.add(i * 0.085, drum(320 - i * 20, 0.04), 0.35);
    }),
  /** A relic wakes. */
  relic_rise: () =>
    make(1.4, track =>
      track
        .play('E5 1, B5 1, E6 1, G#6 4', celesta, 0.07, { ring: 4, loud: 0.6 })
        .play('E4+B4 4', strings, 0.18, { loud: 0.4 }),
    ),
} satisfies Sounds;
