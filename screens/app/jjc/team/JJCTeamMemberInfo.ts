import { item, part } from '../../../kit';
import { TEAM } from '../../../kit/teamArena';

export default item(`${TEAM}JJCTeamMemberInfo`, { width: 700, height: 860, mouseThrough: true }, [
  part(`${TEAM}JJCTeamRoleInfo`, 'com_role', { y: 260 }),
  part(`${TEAM}JJCTeamHeroInfo`, 'com_hero', { y: 346, visible: false }),
]);
