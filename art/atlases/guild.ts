import { centred, type Sprites, sprite } from '../draw/sprite';
import { at } from '../draw/svg';
import { flagFrame } from '../guild/flags';
import { icon } from '../icons/icon';
import { activityRing } from '../kit/activity';
import { stripTab } from '../kit/tab';

const TAB_HEIGHT = 59;
const tab = (width: number, isChosen: boolean, end: 'first' | 'middle') =>
  sprite(width, TAB_HEIGHT, stripTab(width, TAB_HEIGHT, isChosen, end));

const roundButton = (face: string) => centred(100, 100, at(0, 0, activityRing(), 1.3) + face);

const guild = (): Sprites => ({
  com_tab16: tab(152, false, 'first'),
  com_tab17: tab(152, true, 'first'),
  com_tab18: tab(132, false, 'middle'),
  com_tab19: tab(132, true, 'middle'),
  flag_frame: centred(168, 168, flagFrame()),
  guild_rank: roundButton(icon('cup', 62)),
  guild_treasury: roundButton(icon('chest', 62)),
});

export default { guild };
