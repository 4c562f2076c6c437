import { BattleSetData } from '#app/data/BattleSetData';
import { FormationModel } from '#app/model/FormationModel';
import type { EditorOptions } from '#app/view/jjc/formation/RowsEditor';
import { ThreeTeamEditor } from '#app/view/jjc/formation/ThreeTeamEditor';
import { alog } from '#core/common/log';
import { FORMATION_SIZE, type FormationType } from '#enums/formation';

interface Options extends EditorOptions {
  /** The formation types of the three teams. */
  formationList: readonly FormationType[];
  /** The formation type that decides the skip box. */
  fightType: FormationType;
}

export const TEAMS_FULL = '队伍已满';

/** Sets any three formations at once. A defence starts empty and is not saved. */
export class MultiplexBattleSetView extends ThreeTeamEditor<Options> {
  protected get formationType(): FormationType {
    return this.options.fightType;
  }
  protected override get teamTypes(): readonly FormationType[] {
    return this.options.formationList;
  }
  protected override get fullText(): string {
    return TEAMS_FULL;
  }
  /** A hero that is moved within its place stays there. */
  protected override get tapSlack(): number {
    return 0;
  }

  /** None when there is no hero to begin with. */
  private get stored() {
    const formations = this.isAttack ? this.teamTypes.map(type => BattleSetData.getBattleTeamData(type)) : [];
    return formations.some(({ team }) => team.some(Boolean)) ? formations : [];
  }

  protected storedHeroIds(): number[] {
    return this.stored.flatMap(({ team }, i) => {
      if (!team.length) alog('no stored team', this.teamTypes[i]);
      return Array.from({ length: FORMATION_SIZE }, (_, slot) => team[slot] ?? 0);
    });
  }

  protected storedTotemIds(): number[] {
    return this.stored.map(({ craftId }) => craftId);
  }

  protected findFault(): string | undefined {
    return this.heroIds.some(Boolean) ? undefined : '请选择出战的英雄';
  }

  /** It does not wait for the replies. */
  protected send(): void {
    for (const [team, type] of this.isAttack ? this.teamTypes.entries() : []) {
      FormationModel.singleSave(type, this.idsOf(team), this.totemIds[team]);
      BattleSetData.setBattleSetData(type, this.idsOf(team), this.totemIds[team]);
    }
    this.finish();
  }
}
