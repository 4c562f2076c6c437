import { make, type Sounds } from './compose';
import { celesta, drum, horn, whoosh } from './instruments';

export default {
  /** The ship sets out: wind in the sails, a horn, and a glint at the island. */
  guild_voyage: () =>
    make(2.4, track =>
      track
        .add(0, whoosh(300, 900, 1.4), 0.5)
        .play('D4 2, A4 5', horn, 0.14, { loud: 0.6 })
        .play('- 16, D6 1, F#6 1, A6 4', celesta, 0.09, { ring: 4, loud: 0.5 }),
    ),
  /** War drums and a call to arms. */
  guild_war: () =>
    make(1.6, track =>
      track
        .add(0, drum(80, 0.3), 0.8)
        .add(0.2, drum(80, 0.3), 0.6)
        .add(0.4, drum(64, 0.5), 0.9)
        .play('- 3, D4 1, D4 1, A4+D4 6', horn, 0.13, { loud: 0.65 }),
    ),
} satisfies Sounds;
