import { clockFace, tabBanner, tabIcon, titleRibbon } from '../activity/parts';
import { centred, type Sprites, sprite } from '../draw/sprite';
import { linear, rect } from '../draw/svg';
import { bronze } from '../kit/outline';

/** The bar from which the tabs hang. */
const rail = () =>
  rect(0, 0, 20, 126, 0, { fill: linear(['#41548c', [0.5, '#34457a'], '#1b2548']) }) +
  rect(0, 120, 20, 6, 0, { fill: bronze() });

export default {
  'activity/base': (): Sprites => ({
    activity_baseFlog: sprite(140, 250, tabBanner(false)),
    activity_baseFlog_on: sprite(140, 250, tabBanner(true)),
    activity_baseiconBase: { ...sprite(20, 126, rail()), stretches: true },
    activity_titleBg: { ...sprite(120, 46, titleRibbon()), stretches: true },
    activity_titleBgGold: { ...sprite(120, 46, titleRibbon('#d98a1c')), stretches: true },
  }),
  'activity/loginActivity': (): Sprites => ({ loginActivity_time: centred(30, 30, clockFace()) }),
  'activity/funcTabIcon': (): Sprites => ({
    fac_tabIcon_1800: tabIcon('gem'),
    fac_tabIcon_1801: tabIcon('gift'),
    fac_tabIcon_1802: tabIcon('calendar'),
    fac_tabIcon_1803: tabIcon('chest'),
    fac_tabIcon_1804: tabIcon('spark'),
    fac_tabIcon_1807: tabIcon('coin'),
    fac_tabIcon_1808: tabIcon('shop'),
    fac_tabIcon_1810: tabIcon('crown'),
    fac_tabIcon_1812: tabIcon('quest'),
    fac_tabIcon_2331: tabIcon('key'),
  }),
};
