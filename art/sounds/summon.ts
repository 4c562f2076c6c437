import { make, type Sounds } from './compose';
import { celesta, drum, horn, strings, whoosh } from './instruments';

export default {
  /** A fanfare over a drum. */
  rare_hero: () =>
    make(3, track =>
      track
        .add(0, drum(70, 0.7), 1)
        .add(0, whoosh(3200, 400, 0.6), 0.6)
        .play('D4 1, F#4 1, A4 1, D5+A4 8', horn, 0.14, { loud: 0.8 })
        .play('D3+A3+F#4 12', strings, 0.2, { loud: 0.9 })
        .play('A5 1, D6 1, F#6 1, A6 1, F#6 1, A6 6', celesta, 0.12, { ring: 4, loud: 0.4 }),
    ),
  /** Ten cards fall on the table. */
  deal_cards: () =>
    make(1.3, track => {
      for (let i = 0; i < 10; i++)
        track.add(i * 0.083, whoosh(1200, 3800, 0.1), 0.5).add(0.3 + i * 0.083, drum(260 + i * 12, 0.06), 0.4);
    }),
} satisfies Sounds;
