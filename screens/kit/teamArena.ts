import { swords } from './arena';
import { row } from './boxes';
import { comButton } from './components';
import { input } from './controls';
import { type Part, type Place, part } from './node';
import { image } from './pictures';
import { heading, note } from './texts';
import { popup } from './windows';

export const TEAM = 'app/view/jjc/team/';

const ICON = 121;
const PLACES = [0, 1, 2, 3, 4, 5];
const scaled = (size: number): Place => ({ scaleX: size / ICON, scaleY: size / ICON });

export const teamHead = (name: string, size: number, place: Place = {}): Part =>
  part('app/components/extend/HeadComp', name, { ...scaled(size), ...place });

/** The heads of a team side by side. `showHeads` fills them. */
export const teamHeads = (size: number, place: Place, count = 3): Part =>
  row(
    'box_heads',
    { gap: 10, ...place },
    Array.from({ length: count }, () => teamHead('', size)),
  );

/** Six heroes in a row. `showLineUp` fills them. */
export const lineUp = (name: string, size: number, place: Place): Part =>
  row(
    name,
    { gap: 6, ...place },
    PLACES.map(() => part('app/components/extend/HeroIcon', scaled(size))),
  );

/** Placeholder for a hidden line-up. */
export const secretLineUp = (size: number, place: Place): Part =>
  row(
    { gap: 6, ...place },
    PLACES.map(() => image({ src: 'pack/teamArena/secret.png', width: size, height: size })),
  );

/** The place in the fight order, from 1. */
export const orderBadge = (order: number, place: Place): Part =>
  image({ src: `pack/jjc/jjc_team_${order}.png`, ...place });

/** A team's name and server, and below them its power. */
export const teamFacts = (x: number, y: number): Part[] => [
  row({ x, y }, [heading('lbl_name', { fontSize: 24 }), note('lbl_server', { fontSize: 18 })]),
  row({ x, y: y + 38, gap: 4 }, [swords(28), note('lbl_power', { fontSize: 21 })]),
];

export const SAMPLE_TEAM = {
  lbl_name: '破晓之刃远征小队',
  lbl_server: 'S.1',
  lbl_power: '138.62万',
  lbl_point: '1286',
};

const FIELD = { x: 60, width: 440, height: 56 };

/** The window that founds a team, in the arena and in the mine war. */
export const createTeamWindow = (type: string): Part =>
  popup(type, { title: 1140005, width: 560, height: 450 }, [
    heading({ text: '队伍名称', x: 62, y: 66 }),
    input('input_name', { maxChars: 8, ...FIELD, y: 106 }),
    heading({ text: '要求的战斗力', x: 62, y: 186 }),
    input('input_power', { prompt: '0', digitsOnly: true, maxChars: 7, ...FIELD, y: 226 }),
    comButton('btn_create', { kind: 'ComBigButton', text: 5000040, state: 'yellow', centerX: 0, bottom: 44 }),
  ]);
