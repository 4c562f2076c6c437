import { JJCCrossData } from '#app/data/JJCCrossData';
import { JJCCrossModel } from '#app/model/JJCCrossModel';
import { AUtils } from '#app/utils/AUtils';
import { L } from '#core/config/L';
import { CrossFormation } from '#enums/arenas';
import { FormationType } from '#enums/formation';
import { ProtoDef } from '#enums/ProtoDef';
import type { ArenaFormationInfo } from '#formats/messages/shared';
import type { ArenaEditorOptions } from './RowsEditor';
import { ThreeTeamEditor } from './ThreeTeamEditor';

const TEXT_EMPTY_TEAM = 1091011;

/** The three teams of the cross-server arena, each with its totem. */
export class JJCBattleSetView extends ThreeTeamEditor<ArenaEditorOptions> {
  protected readonly formationType = FormationType.ARENA_3_1_ATK;

  protected override onCreate(): void {
    super.onCreate();
    this.whenOwnDone(ProtoDef.onArenaCrossPreMatchFightReq_261004, () => this.finish());
  }

  /** The first attack starts from the defence. Until then, some servers send an attack without heroes. */
  private get storedTeams(): ArenaFormationInfo[] {
    const { Attack, Defence } = CrossFormation;
    const type = this.isAttack && !JJCCrossData.checkMyFormationEmpty(Attack) ? Attack : Defence;
    return JJCCrossData.getMyFormation(type)?.formations ?? [];
  }

  protected storedTotemIds(): number[] {
    return this.storedTeams.map(({ totemId }) => totemId);
  }

  protected storedHeroIds(): number[] {
    const ids: number[] = [];
    for (const { pos, heroId } of this.storedTeams.flatMap(({ entities }) => entities)) ids[pos] = heroId;
    return ids;
  }

  /** Each totem goes with its team. */
  protected override swapTeams(a: number, b: number): void {
    const ids = this.totemIds;
    [ids[a], ids[b]] = [ids[b], ids[a]];
    this.setTotems(ids);
    super.swapTeams(a, b);
  }

  protected override onFight(): void {
    const go = (): void => super.onFight();
    if (!this.isAttack || AUtils.checkFightCondi(this.formationType, go)) go();
  }

  protected findFault(): string | undefined {
    return this.rows.some((_, team) => this.isEmpty(team)) ? L.getLan(TEXT_EMPTY_TEAM) : undefined;
  }

  protected send(): void {
    const heroIds = [...this.heroIds];
    if (this.isAttack) {
      JJCCrossModel.ArenaCrossPreMatchFightReq_261004(this.options.rid, heroIds, this.totemIds);
      return;
    }
    JJCCrossModel.ArenaCrossDeployFormation3v3Req_261008(heroIds, this.totemIds, CrossFormation.Defence);
    this.finish();
  }
}
