import { make, type Sounds } from './compose';
import { celesta, drum, horn, shaker, strings } from './instruments';
import { pitch } from './Track';

export default {
  /** The bell over a shop's door. */
  shop_bell: () =>
    make(1, track => {
      for (const [i, name] of ['A6', 'F#6', 'A6', 'F#6'].entries())
        track.add(i * 0.09, celesta(pitch(name), 0.7), 0.6 - i * 0.12);
    }),
  /** Coins on the counter. */
  shop_till: () =>
    make(0.9, track =>
      track
        .add(0, drum(180, 0.08), 0.5)
        .add(0.04, shaker(), 0.6)
        .add(0.1, celesta(pitch('A6'), 0.3), 0.5)
        .add(0.18, celesta(pitch('D7'), 0.7), 0.6),
    ),
  /** A paid offer arrives: gems pour out under a short fanfare. */
  offer_paid: () =>
    make(2.2, track =>
      track
        .play('A4 1, D5+F#4 6', horn, 0.14, { loud: 0.7 })
        .play('D4+F#4+A4 8', strings, 0.2, { loud: 0.7 })
        .play('D7 1, A6 1, F#6 1, A6 1, D7 1, F#7 5', celesta, 0.08, { ring: 5, loud: 0.5 }),
    ),
} satisfies Sounds;
