import { type Part, type Parts, type Place, part } from './node';
import { frame, image } from './pictures';
import { item } from './windows';

const VIEWS = 'app/view/guild/';

/** A page of `GuildTabPanel`, by its class's path below the guild's views. */
export const guildPage = (type: string, children: Parts): Part =>
  item(VIEWS + type, { width: 660, height: 900, ground: 'paper' }, children);

/** A guild's flag: 120 by 140. */
export const guildFlag = (name: string, place: Place): Part => part(`${VIEWS}comp/GuildFlog`, name, place);

/** A guild's flag in a list's row: 72 by 84. */
export const guildFlagIcon = (name: string, place: Place): Part => part(`${VIEWS}comp/GuildFlogIcon`, name, place);

/** The scene of a flag component. */
export const flagScene = (type: string, width: number, height: number): Part =>
  item(`${VIEWS}comp/${type}`, { width, height }, [
    image('img_frame', {
      src: 'pack/guild/flag_frame.png',
      width: height * 1.2,
      height: height * 1.2,
      centerX: 0,
      centerY: 0,
      visible: false,
    }),
    image('img_flog', { width, height }),
  ]);

/** A row of a guild's list on parchment. */
export const guildRow = (type: string, width: number, height: number, children: Parts): Part =>
  item(VIEWS + type, { width, height, ground: 'paper', mouseEnabled: true }, [frame('row'), ...children]);

/** A picture of `aimages/guild/` across the top of a page or a window, 660 wide. */
export const guildBanner = (name: string, height: number, top: number, children: Parts = []): Part => ({
  ...image({ src: `res/assets/aimages/guild/${name}.png`, width: 660, height, centerX: 0, top }, children),
  ground: 'night',
});

export const playerHead = (size: number, place: Place): Part =>
  part('app/components/extend/HeadComp', 'com_head', { width: size, height: size, ...place });

export const SAMPLE_MEMBER = {
  com_head: { setHead: 10005, setLv: 86 },
  lbl_name: '芝士就是力量',
  lbl_post: '会长',
  lbl_state: '23小时前',
};
