import { MainActItem } from './MainActItem';

/** A button in the bubble of further buttons, with a scene of its own. */
export class MainMoreItem extends MainActItem {}
