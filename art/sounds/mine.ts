import { make, type Sounds } from './compose';
import { bass, celesta, drum, shaker, whoosh } from './instruments';
import { pitch } from './Track';

export default {
  /** A pick strikes, and the cavern gives it back. */
  mine_enter: () =>
    make(1.5, track => {
      track.add(0, bass(pitch('E2'), 1.2), 0.45);
      for (const [i, volume] of [0.6, 0.3, 0.14].entries())
        track.add(0.05 + 0.3 * i, drum(900, 0.04), volume).add(0.05 + 0.3 * i, celesta(pitch('B6'), 0.4), volume);
    }),
  /** Ore tumbles out of a cart. */
  mine_cart: () =>
    make(0.9, track => {
      for (const [i, hertz] of [180, 260, 150, 310, 210].entries())
        track.add(0.07 * i, drum(hertz, 0.08), 0.5).add(0.07 * i, shaker(), 0.3);
      track.add(0.38, celesta(pitch('E6'), 0.5), 0.45);
    }),
  /** Fog closes over the map. */
  mine_fog: () => make(1.1, track => track.add(0, whoosh(200, 700, 1), 0.5)),
} satisfies Sounds;
