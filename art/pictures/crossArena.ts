import { courtGate, crossedSwords, greatDiamond, kingsCrown } from '../arena/monuments';
import { PENNANT, pennant } from '../arena/pennant';
import { platform, skyCourt } from '../arena/skyCourt';
import { stadium } from '../arena/stadium';
import { at, type Svg } from '../draw/svg';
import { roundHead } from '../heroes/portrait';
import { heroNamed, ROSTER } from '../heroes/roster';
import { glyphIcon, MATERIAL, type Material } from '../icons/glyphIcon';
import { icon } from '../icons/icon';
import { glow } from '../scenery/sky';
import { backdrop } from './arena';
import { iconPicture } from './icons';
import { type Picture, picture } from './pictures';

/** The screens' own coordinates begin this far below the top of a background. */
const SCREEN_TOP = 290;
const EMBLEM = { size: 112 };
const GROUP = { width: 116, height: 108 };

/** Each diamond group has a stone and a patron of its own. */
const GROUPS: [gem: Material, patron: string][] = [
  ['sea', '潮音'],
  ['ruby', '烬羽'],
  ['leaf', '石楠'],
  ['gold', '曦冠'],
  ['violet', '月镰'],
  ['rose', '琴歌'],
  ['steel', '凌峰'],
  ['ember', '赤獠'],
];

const patron = ([gem, name]: (typeof GROUPS)[number]): Svg =>
  at(55, 52, roundHead(heroNamed(name), MATERIAL[gem].own)) + at(95, 85, glyphIcon('cut-diamond', gem, { size: 42 }));

const stages = (): Svg[] => [
  pennant('#d8452f', glyphIcon('crossed-swords', 'steel', EMBLEM), ROSTER[6], '大乱斗'),
  pennant('#3c7fd6', icon('gem', 112), ROSTER[1], '钻石赛'),
  pennant('#8a4be0', glyphIcon('crown', 'gold', EMBLEM), ROSTER[32], '王者赛'),
];

const meleePlatforms = (): Svg[] =>
  [
    [375, 610],
    [140, 900],
    [610, 900],
  ].map(([x, y]) => platform(x, SCREEN_TOP + y, 112, 24, '#e2603a'));

const kingPlatforms = (): Svg[] => [
  platform(375, SCREEN_TOP + 630, 210, 50, '#8a4be0'),
  platform(375, SCREEN_TOP + 520, 136, 106, '#ffc840'),
  ...[130, 620].map(x => platform(x, SCREEN_TOP + 950, 104, 30, '#e69a5c')),
  platform(375, SCREEN_TOP + 1010, 116, 50, '#a9d0ff'),
];

const timedBowl = (): Svg =>
  stadium(716, 0.12, ['#0d2a4a', [0.4, '#1f7088'], [0.62, '#7fd0c0'], [0.8, '#f4ffd8']]) +
  [34, 716]
    .map(x => glow(x, 520, 90, '#c8fff0', 0.6) + at(x, 520, glyphIcon('hourglass', 'gold', { size: 76 })))
    .join('');

export default (): Picture[] => [
  backdrop('jjc_timed', timedBowl()),
  backdrop('jjc_cross', skyCourt(790, '#4a5cc0', at(0, -20, courtGate()))),
  backdrop('jjc_diamond', skyCourt(930, '#2f7cc8', at(0, 0, greatDiamond(), 0.88))),
  backdrop('jjc_melee', skyCourt(780, '#a84a62', at(0, 0, crossedSwords(), 1.17)) + meleePlatforms().join('')),
  backdrop('jjc_kings', skyCourt(840, '#7a4cc4', at(0, 0, kingsCrown(), 0.68)) + kingPlatforms().join('')),
  ...stages().map((art, i) => picture(`aimages/jjc/cross_stage_${i + 1}.png`, PENNANT, art)),
  ...GROUPS.map((group, i) => picture(`aimages/jjc/group_${i + 1}.png`, GROUP, patron(group), 1.5)),
  iconPicture(
    'itemIcon/arena_ticket',
    glyphIcon('ticket', 'ruby') + at(22, 22, glyphIcon('crossed-swords', 'gold', { size: 44 })),
  ),
  iconPicture(
    'itemIcon/timed_ticket',
    glyphIcon('ticket', 'leaf') + at(22, 22, glyphIcon('hourglass', 'gold', { size: 44 })),
  ),
];
