import { Touch } from '../input/Touch';
import { Stage } from '../tree/Stage';

/** The one stage of the game, there from the start; a host gives it a screen. */
export const stage = new Stage();
/** The one pointer, which the host feeds. */
export const touch = new Touch(stage);
