import { AComponent } from '#core/component/AComponent';

/** The layer for the fighters' bars, above the field. */
export class BattleObjLayer extends AComponent {}
