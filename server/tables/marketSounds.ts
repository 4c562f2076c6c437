import { SoundIds } from '#enums/sound';
import type { Seeds } from './seeds';
import { soundRow } from './soundRows';

export default {
  SoundCfg: [
    soundRow(SoundIds.Sound_2014, 'shop_bell'),
    soundRow(SoundIds.Sound_2012, 'shop_till'),
    soundRow(SoundIds.Sound_2002, 'offer_paid', 'fanfare'),
  ],
} satisfies Seeds;
