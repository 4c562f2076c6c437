import { BACKDROP, backdrop } from '../daily/backdrop';
import { themes } from '../daily/themes';
import { sheet } from '../draw/svg';
import type { Picture } from './pictures';

export default (): Picture[] =>
  themes().map((theme, i) => ({
    address: `res/assets/aimages/bg/daily_bg${i ? i + 1 : ''}.jpg`,
    svg: sheet(BACKDROP.width, BACKDROP.height, backdrop(theme)),
    scale: 1,
  }));
