import { SoundIds, SoundType1, SoundTypes } from '#enums/sound';
import type { Seeds } from './seeds';

export default {
  SoundCfg: [
    { id: SoundIds.Sound_2014, res: 'shop_bell' },
    { id: SoundIds.Sound_2012, res: 'shop_till' },
    { id: SoundIds.Sound_2002, res: 'offer_paid' },
  ].map(row => ({ ...row, type: SoundTypes.Sound, type1: SoundType1.UI, volume: 100 })),
} satisfies Seeds;
