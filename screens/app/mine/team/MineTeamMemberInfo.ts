import { item, part } from '../../../kit';
import { MINE, minePart } from '../../../kit/mine';

export default item(`${MINE}team/MineTeamMemberInfo`, { width: 700, height: 860, mouseThrough: true }, [
  minePart('team/MineTeamRoleInfo', 'com_role', { y: 260 }),
  part<object>('app/view/jjc/team/JJCTeamHeroInfo', 'com_hero', { gearText: '英雄装备', y: 346, visible: false }),
]);
