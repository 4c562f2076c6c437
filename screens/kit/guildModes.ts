/** Parts that the screens of the guild's war, adventure, treasure hunt and mission share. */
import { column, group, type ListOptions, list } from './boxes';
import { guildFlagIcon } from './guild';
import { type Part, type Parts, type Place, part } from './node';
import { frame, image } from './pictures';
import { SAMPLE_REWARDS, type Sample } from './sample';
import { rewardRow } from './shared';
import { heading, label, note, rich } from './texts';
import { item } from './windows';

const VIEWS = 'app/view/guild/';

interface Size {
  width: number;
  height: number;
}

/** A picture across the top of a parchment window. */
export const headerPicture = (name: string, place: Place & Size): Part =>
  image({ src: `res/assets/aimages/guild/${name}.png`, centerX: 0, ...place });

export const roundButton = (name: string, picture: string, place: Place): Part =>
  image(name, { src: `pack/guild/${picture}.png`, width: 100, height: 100, pressed: true, ...place });

export const healthBar = (place: Place): Part =>
  part<object>('app/components/base/Progress', 'bar', { color: 'red', ...place });

const rankCell = (type: string, size: Size, children: Parts): Part =>
  item(VIEWS + type, { ...size, ground: 'paper' }, [
    frame('row'),
    image('img_tint', { src: 'pack/a__com_ui/rank_tint.png', x: 2, top: 2, bottom: 5, width: 416, visible: false }),
    part('app/components/ranking/RankBadge', 'badge', { x: 10, centerY: -1 }),
    ...children,
  ]);

/** A member in a ranking: badge, head and name. `below` stands under the name, `more` anywhere. */
export const memberCell = (type: string, size: Size, below: Parts, more: Parts): Part =>
  rankCell(type, size, [
    part('app/components/extend/HeadComp', 'head', { x: 110, y: size.height / 2 - 44, scaleX: 0.7, scaleY: 0.7 }),
    column({ x: 210, centerY: -2, gap: 6 }, [heading('lbl_name'), ...below]),
    ...more,
  ]);

/** A ranked value below its title, at the right end of a row. */
export const scoreColumn = (name: string, title: string | number): Part =>
  column({ width: 150, right: 8, centerY: -2, gap: 2, align: 'center' }, [
    note({ text: title }),
    label(name, { fontSize: 28, color: 'info' }),
  ]);

/** The rewards of a band of ranks. */
export const bandCell = (type: string, size: Size): Part =>
  rankCell(type, size, [
    label('lbl_band', { fontSize: 26, align: 'center', x: 4, width: 124, centerY: -2 }),
    rewardRow('rewards', { left: 140, right: 16, centerY: -2, height: Math.min(97, size.height - 20) }),
  ]);

/** A guild in a ranking of the war. */
export const standingCell = (type: string, more: Parts = []): Part =>
  rankCell(type, { width: 627, height: 135 }, [
    guildFlagIcon('com_flag', { x: 110, centerY: -2 }),
    column({ x: 196, centerY: -2, gap: 8 }, [label('lbl_name'), note('lbl_power')]),
    column({ width: 100, right: 8, centerY: -2, gap: 2, align: 'center' }, [
      note({ text: 5000207 }),
      label('lbl_point', { fontSize: 28, color: 'info', maxWidth: 100 }),
    ]),
    ...more,
  ]);

/** Two lines of markup about the player's own standing, side by side on a sunken field. */
export const ownStanding = (first: string, second: string, place: Place): Part =>
  group('box_own', { left: 28, right: 28, height: 64, ...place }, [
    frame('insetPaper'),
    rich(first, { x: 24, y: 17, width: 270 }),
    rich(second, { right: 16, y: 17, width: 300 }),
  ]);

export const guildList = (
  cell: string,
  place: Place & { width: number } & Pick<ListOptions, 'emptyText' | 'emptyKind'>,
): Part => list('list', { cell: VIEWS + cell, gapY: 6, centerX: 0, ...place });

/** The war's season rewards below their explanation. */
export const seasonRewards = (top: number): Parts => [
  note({ text: '每届争霸结束后，按所在联赛的名次通过邮件发放', fontSize: 22, centerX: 0, top }),
  guildList('battle/GuildMatchRewardItem', { width: 627, top: top + 40, bottom: 24 }),
];

// --- Sample data -------------------------------------------------------------------------------

export const sampleMembers = (more: Sample): Sample[] =>
  ['芝士就是力量', '一剑霜寒', '南风知意', '橘子汽水', '云深不知处'].map((lbl_name, i) => ({
    badge: { rank: i + 1 },
    head: { setHead: 10001 + i },
    lbl_name,
    ...more,
  }));

export const sampleBands = (): Sample[] =>
  ['', '', '', '4-10', '11-50'].map((lbl_band, i) => ({
    badge: { rank: i + 1, visible: !lbl_band },
    lbl_band,
    rewards: { show: SAMPLE_REWARDS },
  }));

export const sampleStandings = (): Sample[] =>
  ['[S12]八个字的公会名字', '[S2]北境之盾', '[S3]石楠骑士团', '[S4]星河旅团'].map((lbl_name, i) => ({
    badge: { rank: i + 1 },
    com_flag: { setFlogIcon: i + 1 },
    lbl_name,
    lbl_power: '战力 386.52万',
    lbl_point: String(260 - i * 47),
  }));

export const sampleSeasonRewards = (): Sample[] =>
  ['王者联赛第1名', '王者联赛第2名', '王者联赛第3名及以后'].map(lbl_title => ({
    lbl_title,
    img_league: { src: 'pack/guild/battle/league_4.png' },
    rewards: { show: SAMPLE_REWARDS },
  }));

export const SAMPLE_STANDING = { lbl_rank: '我的排名：<color=#008409>12</color>' };
