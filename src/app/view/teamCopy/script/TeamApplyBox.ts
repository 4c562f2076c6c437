import { R } from '#core/R';
import { type Application, TeamApplyItem } from '../TeamApplyItem';
import { CardColumn } from './CardColumn';

const NAME = 'teamApply';
const X = 260;
const LOWER_EDGE = 506;

const shownColumn = () => R.app.topLayer.childNamed(NAME) as CardColumn | undefined;

/** The applications that wait for the leader's answer, on the top layer. */
export const TeamApplyBox = {
  add(application: Application): void {
    const column = shownColumn() ?? R.app.topLayer.addChild(new CardColumn(NAME, X, LOWER_EDGE));
    if (!column.rids.includes(application.rid)) column.put(application.rid, new TeamApplyItem().setInfo(application));
  },

  clear(): void {
    shownColumn()?.destroy();
  },
};
