import { centred, type Sprites } from '../draw/sprite';
import { ICON, type IconName } from '../icons/icon';
import { activity } from '../kit/activity';

/** Buttons of the main screen, named like the icon they carry. */
const activityIcons = (): Sprites => ({
  ...Object.fromEntries((Object.keys(ICON) as IconName[]).map(name => [name, centred(76, 80, activity(name))])),
  // Replaces the first-purchase icon after the purchase.
  icon_mainUi_2_1_1: centred(76, 80, activity('gift')),
});

export default { 'activity/activityIcon': activityIcons };
