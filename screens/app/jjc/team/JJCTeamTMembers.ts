import { caption, frame, item, type Part } from '../../../kit';
import { lineUp, orderBadge, secretLineUp, TEAM, teamHead } from '../../../kit/teamArena';

const HERO = 78;
const HEROES = { x: 116, y: 54 };

const member = (i: number): Part =>
  frame('rowNight', `row_${i}`, { width: 630, height: 148, y: 152 * i }, [
    teamHead(`head_${i}`, 84, { x: 18, y: 48 }),
    orderBadge(i + 1, { x: 6, y: 4 }),
    caption(`lbl_name_${i}`, { x: 118, y: 14 }),
    i < 2 ? lineUp(`box_heroes_${i}`, HERO, HEROES) : secretLineUp(HERO, HEROES),
  ]);

export default item(`${TEAM}JJCTeamTMembers`, { width: 630, height: 452 }, [0, 1, 2].map(member));
