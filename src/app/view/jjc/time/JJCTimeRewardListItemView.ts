import { JJCArenaRewardListItemView } from '../arena/JJCArenaRewardListItemView';

export class JJCTimeRewardListItemView extends JJCArenaRewardListItemView {}
