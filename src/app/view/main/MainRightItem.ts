import { MainActItem } from './MainActItem';

/** A button in the right list, with a scene of its own. */
export class MainRightItem extends MainActItem {}
