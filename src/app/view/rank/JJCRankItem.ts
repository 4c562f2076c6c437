import { JJCArenaRankListItemView2 } from '#app/view/jjc/arena/JJCArenaRankListItemView2';

/** The ladder's own row, laid out for the rankings window. */
export class JJCRankItem extends JJCArenaRankListItemView2 {}
