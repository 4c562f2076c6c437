import { MainActItem } from './MainActItem';

/** A button in the left list, with a scene of its own. */
export class MainLeftItem extends MainActItem {}
