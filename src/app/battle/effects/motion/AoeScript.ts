import { BattleConf } from '#app/data/BattleConf';
import { AUtils } from '#app/utils/AUtils';
import { ModelUtils } from '#app/utils/ModelUtils';
import { BattleSide } from '#enums/battle';
import { EffectBaseScript } from './EffectBaseScript';

/** Scatters the children of its node over one side of the field. */
export class AoeScript extends EffectBaseScript {
  constructor(private readonly side: BattleSide) {
    super();
  }

  protected override startEff(): void {
    const spots = this.side === BattleSide.SideUp ? BattleConf.posEffUpList : BattleConf.posEffDownList;
    if (!spots.length) return;
    const shuffled = [...spots];
    for (let i = 0; i < Math.floor(shuffled.length / 2); i++) {
      const other = AUtils.random(0, shuffled.length - 1);
      [shuffled[i], shuffled[other]] = [shuffled[other], shuffled[i]];
    }
    const aside = () => AUtils.random(-100, 100) / 100;
    for (const [i, copy] of this.owner.children.entries())
      copy.worldPosition = ModelUtils.posAdd({ ...shuffled[i % shuffled.length] }, aside(), 0, aside());
  }
}
