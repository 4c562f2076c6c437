import { MsgTips } from '#app/components/pop/MsgTips';
import type { HeroInfo } from '#app/data/HeroData';
import { MineData } from '#app/data/MineData';
import type { HeroEntry } from '#app/view/battleSet/comp/BattleSetItem';
import { SBattleSetView } from '#app/view/battleSet/SBattleSetView';
import { L } from '#core/config/L';
import { TEXT_GUARDING, TEXT_NO_HERO } from '../shared';

/** The editor's rules for an attack in the single mode. It starts empty: the last attackers may guard a mine now. */
export class MineBattleSetScript extends SBattleSetView {
  protected override readonly lastKeys = [];

  override getTeamData(): void {
    this.view.tempBattleSet = [];
    this.view.com_totem.setCardId(0, this.view.formationType);
  }

  protected override arrange(entries: HeroEntry[]): HeroEntry[] {
    const sorted = super.arrange(entries);
    const guards = sorted.filter(({ data }) => this.checkDead(data));
    for (const guard of guards) guard.showTips = L.getLan(TEXT_GUARDING);
    return [...sorted.filter(entry => !guards.includes(entry)), ...guards];
  }

  override checkDead({ id }: HeroInfo): boolean {
    return MineData.getHeroOccupying(id);
  }

  /** The attack carries its own line-up, so it does not wait for the save. */
  override onFight(): void {
    if (this.view.checkEmptyFormation()) {
      MsgTips.tipsError2Tag(TEXT_NO_HERO);
      return;
    }
    super.onFight();
    this.view.finish();
  }
}
