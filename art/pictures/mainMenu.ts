import { stroke } from '../draw/ink';
import { at, type Svg, sheet } from '../draw/svg';
import { face } from '../icons/face';
import { icon } from '../icons/icon';
import { activityRing } from '../kit/activity';
import { button } from '../kit/button';
import type { Picture } from './pictures';

const picture = (address: string, width: number, height: number, art: Svg): Picture => ({
  address: `pack/${address}.png`,
  svg: sheet(width, height, art),
  scale: 1.5,
});
const square = (address: string, size: number, art: Svg): Picture =>
  picture(address, size, size, at(size / 2, size / 2, art));

/** The main screen shows no others of their folders. As part of an atlas, each would have to load all of it. */
const mainMenuPictures = (): Picture[] => [
  square(
    'a__com_ui/com_arrow3',
    44,
    stroke('M7 -12L-7 0L7 12', '#0d1225', 12) + stroke('M7 -12L-7 0L7 12', '#f2b54a', 6),
  ),
  square('a__com_ui/com_lock', 52, icon('lock', 48)),
  square('chat/chat_em', 46, at(0, 0, face(10), 0.88)),
  square('chat/chat_friend', 72, at(0, 0, activityRing(), 0.94) + at(0, 1, icon('friends', 44))),
  picture('chat/chat_send', 110, 50, button(110, 50, 'blue')),
];

export default mainMenuPictures;
