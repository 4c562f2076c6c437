import { GUILD_FLAG_COUNT, GUILD_MAP } from '#formats/guildMap';
import { at, sheet } from '../draw/svg';
import { BANNER_WIDTH, BANNERS } from '../guild/banners';
import { FLAG, guildFlag } from '../guild/flags';
import { guildGrounds } from '../guild/grounds';
import { JOB_COUNT, skillIcons } from '../guild/skills';
import { iconPicture } from './icons';
import { type Picture, pictureWithMargin } from './pictures';

function map(): Picture {
  const { width, height, stageHeight } = GUILD_MAP;
  const more = (height - stageHeight) / 2;
  return {
    address: 'res/assets/aimages/bg/guild_map.jpg',
    svg: sheet(width, height, at(0, more, guildGrounds(more))),
    scale: 1,
  };
}

const flags = (): Picture[] =>
  Array.from({ length: GUILD_FLAG_COUNT }, (_, i) => ({
    address: `res/assets/icon/guildFlog/flag_${i + 1}.png`,
    svg: sheet(FLAG.width, FLAG.height, at(FLAG.width / 2, FLAG.height / 2, guildFlag(i + 1))),
    scale: 1.5,
  }));

const banners = (): Picture[] =>
  Object.entries(BANNERS).map(([name, [height, draw]]) =>
    pictureWithMargin(`aimages/guild/${name}.png`, { width: BANNER_WIDTH, height }, draw(height)),
  );

const skills = (): Picture[] =>
  Array.from({ length: JOB_COUNT }, (_, j) =>
    skillIcons(j + 1).map((art, i) => iconPicture(`guildSkillIcon/skill_${j + 1}_${i + 1}`, art)),
  ).flat();

export default (): Picture[] => [map(), ...flags(), ...banners(), ...skills()];
