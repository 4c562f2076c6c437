import { GUILD_FLAG_COUNT } from '#formats/guildMap';
import { at, sheet } from '../draw/svg';
import { FLAG, guildFlag } from '../guild/flags';
import type { Picture } from './pictures';

const flags = (): Picture[] =>
  Array.from({ length: GUILD_FLAG_COUNT }, (_, i) => ({
    address: `res/assets/icon/guildFlog/flag_${i + 1}.png`,
    svg: sheet(FLAG.width, FLAG.height, at(FLAG.width / 2, FLAG.height / 2, guildFlag(i + 1))),
    scale: 1.5,
  }));

export default (): Picture[] => [...flags()];
