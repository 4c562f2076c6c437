import { JJCTeamRankListItem } from './JJCTeamRankListItem';

/** One of the three best teams, laid out for its banner. */
export class JJCTeamPodiumItem extends JJCTeamRankListItem {}
