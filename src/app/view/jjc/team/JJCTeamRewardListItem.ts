import { JJCArenaRewardListItemView } from '../arena/JJCArenaRewardListItemView';

export class JJCTeamRewardListItem extends JJCArenaRewardListItemView {}
