import { Touch } from '../input/Touch';
import { Stage } from '../tree/Stage';

/** The stage. It exists from the start; a host connects it to a screen. */
export const stage = new Stage();
/** The one pointer, which the host feeds. */
export const touch = new Touch(stage);
