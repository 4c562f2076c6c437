import { BattleSetData } from '#app/data/BattleSetData';
import { AComponent } from '#core/component/AComponent';
import { C } from '#core/config/C';
import { BattleType } from '#enums/battle';
import type { Nodes } from '#generated/nodes';

export interface BattleSkipCom extends Nodes<'battleSet/BattleSkipCom'> {}

/** All daily dungeons are fought with one formation. */
const DAILY = [
  BattleType.DAILY_GOLD_COPY,
  BattleType.DAILY_UPGRADE_COPY,
  BattleType.DAILY_HERO_COPY,
  BattleType.DAILY_MING_COPY,
];

/** The "skip battle" check box. */
export class BattleSkipCom extends AComponent {
  private fightType = 0;

  setBattleType(formationType: number): void {
    this.visible = BattleSetData.checkShowBattleSkip(formationType);
    if (!this.visible) return;
    this.fightType = C.FormationCfg[formationType]!.fightType;
    this.box_check.check = BattleSetData.checkBattleSkip(this.fightType);
  }

  saveSkip(): void {
    if (!this.visible) return;
    const { fightType } = this;
    for (const type of fightType === BattleType.DAILY_GOLD_COPY ? DAILY : [fightType])
      BattleSetData.saveBattleSkip(type, this.box_check.check);
  }
}
