import { make, type Sounds } from './compose';
import { celesta, whoosh } from './instruments';

export default {
  /** Wind between the isles, and far chimes. */
  void_wind: () =>
    make(1.8, track =>
      track.add(0, whoosh(300, 900, 1.3), 0.45).play('E6 1, B6 1, F#6 1, C#7 5', celesta, 0.14, { ring: 5, loud: 0.4 }),
    ),
} satisfies Sounds;
