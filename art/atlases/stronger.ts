import { tabIcon } from '../activity/parts';
import { shape } from '../draw/ink';
import { centred, type Sprites } from '../draw/sprite';
import { icon } from '../icons/icon';
import { heroSoul, spiritSoul } from '../icons/souls';

const stronger = (): Sprites => ({ arrow: centred(32, 32, shape('M-13 8L0 -9L13 8Z', '#4a9af0', 2.5)) });

/** The pictures of the market guide. */
const shop = (): Sprites => ({
  guide_gold: centred(92, 92, icon('shop', 74)),
  guide_soul: centred(92, 92, heroSoul(74)),
  guide_arena: centred(92, 92, icon('cup', 74)),
  guide_spirit: centred(92, 92, spiritSoul(74)),
});

export default {
  stronger,
  shop,
  'activity/funcTabIcon': (): Sprites => ({ fac_tabIcon_1870: tabIcon('potion') }),
};
