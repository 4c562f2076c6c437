import { make, type Sounds } from './compose';
import { celesta, drum, horn, shaker, strings } from './instruments';
import { pitch } from './Track';

export default {
  /** Horns greet a new member. */
  guild_welcome: () =>
    make(2.2, track =>
      track
        .add(0, drum(90, 0.3), 0.6)
        .play('G3 1, C4 1, E4 1, G4+E4 7', horn, 0.15, { loud: 0.7 })
        .play('C3+G3+E4 9', strings, 0.2, { loud: 0.6 }),
    ),
  /** Coins fall into the shrine's bowl. */
  guild_donation: () =>
    make(1.1, track => {
      track.add(0, shaker(), 0.6).add(0.02, drum(140, 0.1), 0.4);
      for (const [i, name] of ['E7', 'C7', 'G6', 'D7', 'C7'].entries())
        track.add(0.05 + i * 0.06, celesta(pitch(name), 0.6), 0.5 - i * 0.05);
    }),
  /** The crystal rings. */
  guild_skill: () => make(1, track => track.play('E5 1, B5 1, E6+G#6 5', celesta, 0.06, { ring: 5, loud: 0.6 })),
} satisfies Sounds;
