import { AComponent } from '#core/component/AComponent';

/** The bars of the fighters stand on it, over the field. */
export class BattleObjLayer extends AComponent {}
