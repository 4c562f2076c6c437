import { effects } from './effects';
import { events } from './events';
import { fights } from './fights';
import { halos } from './halos';
import { outcomes } from './outcomes';
import { skills } from './skills';
import { totems } from './totems';

/** What fights are made of. Skills complete the rows that tell of them on the heroes' page. */
export const battle = [effects, events, skills, totems, halos, fights, outcomes];
