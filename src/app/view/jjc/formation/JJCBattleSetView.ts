import { L } from '#app/config/L';
import { JJCCrossData } from '#app/data/JJCCrossData';
import { JJCCrossModel } from '#app/model/JJCCrossModel';
import { AUtils } from '#app/utils/AUtils';
import { CrossFormation, TEAM_SIZE } from '#enums/arenas';
import { EEvent } from '#enums/event/EEvent';
import { FormationType } from '#enums/formation';
import type { ArenaFormationInfo } from '#formats/messages/shared';
import type { Nodes } from '#generated/nodes';
import type { Reactions } from '../ReactingView';
import { RowsEditor } from './RowsEditor';
import type { SlotRow } from './SlotRow';
import { TeamSwap } from './TeamSwap';

export interface JJCBattleSetView extends Nodes<'jjc/formation/JJCBattleSetView'> {}

const TEXT_EMPTY_TEAM = 1091011;
const TEAM_TYPES = [FormationType.ARENA_3_1_ATK, FormationType.ARENA_3_2_ATK, FormationType.ARENA_3_3_ATK];

/** The three teams of the cross-server arena, each with its totem. */
export class JJCBattleSetView extends RowsEditor {
  protected readonly formationType = FormationType.ARENA_3_1_ATK;

  protected get rows(): SlotRow[] {
    return [this.row_1, this.row_2, this.row_3];
  }
  private get halos() {
    return [this.halo_1, this.halo_2, this.halo_3];
  }
  private get totems() {
    return [this.totem_1, this.totem_2, this.totem_3];
  }
  private get totemIds(): number[] {
    return this.totems.map(totem => totem.getCraftId());
  }

  /** The first attack starts from the defence. */
  private get storedTeams(): ArenaFormationInfo[] {
    const attack = this.isAttack ? JJCCrossData.getMyFormation(CrossFormation.Attack) : null;
    return (attack ?? JJCCrossData.getMyFormation(CrossFormation.Defence))?.formations ?? [];
  }

  protected override onCreate(): void {
    super.onCreate();
    for (const [team, totem] of this.totems.entries()) {
      this.halos[team].showTeam(team + 1);
      totem.showTeam(team + 1);
      totem.hideDes();
    }
    this.setTotems(TEAM_TYPES.map((_, team) => this.storedTeams[team]?.totemId ?? 0));
    const buttons = [this.btn_team_1, this.btn_team_2, this.btn_team_3];
    new TeamSwap(buttons, [this.img_mask_1, this.img_mask_2, this.img_mask_3], (a, b) => this.swapTeams(a, b));
  }

  protected storedHeroIds(): number[] {
    const ids: number[] = [];
    for (const { pos = 0, heroId } of this.storedTeams.flatMap(({ entities = [] }) => entities)) ids[pos] = heroId;
    return ids;
  }

  protected reactions(): Reactions {
    return {
      [EEvent.Battle_CraftUpdate]: () => this.reserveTotems(),
      [EEvent.jjc_261004]: () => this.finish(),
    };
  }

  protected showRows(): void {
    for (const [team, halo] of this.halos.entries()) halo.setHalos(this.cardsOf(team));
  }

  private setTotems(ids: readonly number[]): void {
    for (const [team, totem] of this.totems.entries()) totem.setCardId(ids[team], TEAM_TYPES[team]);
    this.reserveTotems();
  }

  /** A totem serves one team at most: the picker leaves out those of the others. */
  private reserveTotems(): void {
    for (const totem of this.totems) totem.saveFilterId(this.totemIds.filter(Boolean));
  }

  private isEmpty(team: number): boolean {
    return !this.idsOf(team).some(Boolean);
  }

  private swapTeams(a: number, b: number): void {
    if (this.isEmpty(a) && this.isEmpty(b)) return;
    for (let slot = 0; slot < TEAM_SIZE; slot++) this.exchange(a * TEAM_SIZE + slot, b * TEAM_SIZE + slot);
    const ids = this.totemIds;
    [ids[a], ids[b]] = [ids[b], ids[a]];
    this.setTotems(ids);
    this.showFormation();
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
