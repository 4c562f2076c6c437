import { DESIGN } from '#engine';
import { R } from '../R';

/** Room that the main menu keeps for itself; views are fitted between its bars. */
export const AppConst = {
  MenuTopH: 0,
  MenuBottomH: 120,
  Gap: 0,
  /** The idle campaign's main screen stands this far above the bottom edge. */
  HangUpMainBottom: 45,

  /** Shrinks views on stages lower than the design. */
  getCompScale(): number {
    return Math.min(1, R.app.stage.height / DESIGN.height);
  },
};
