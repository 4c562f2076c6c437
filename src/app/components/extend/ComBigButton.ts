import { ComButton } from './ComButton';

/** The common button in its large size. */
export class ComBigButton extends ComButton {}
