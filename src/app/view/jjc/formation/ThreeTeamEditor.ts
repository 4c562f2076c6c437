import type { Reactions } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import { FORMATION_SIZE, FormationType } from '#enums/formation';
import type { Nodes } from '#generated/nodes';
import { type EditorOptions, RowsEditor } from './RowsEditor';
import type { SlotRow } from './SlotRow';
import { TeamSwap } from './TeamSwap';

export interface ThreeTeamEditor extends Nodes<'jjc/formation/JJCBattleSetView'> {}

const ARENA_TEAMS = [FormationType.ARENA_3_1_ATK, FormationType.ARENA_3_2_ATK, FormationType.ARENA_3_3_ATK];

/** Base of the editors of three teams, each with its halo, its totem and a button to swap it. */
export abstract class ThreeTeamEditor<Options extends EditorOptions = EditorOptions> extends RowsEditor<Options> {
  /** The totems to begin with, by team. */
  protected abstract storedTotemIds(): readonly number[];

  /** The formation type of each team, which identifies its totem slot. */
  protected get teamTypes(): readonly FormationType[] {
    return ARENA_TEAMS;
  }

  protected get rows(): SlotRow[] {
    return [this.row_1, this.row_2, this.row_3];
  }
  private get halos() {
    return [this.halo_1, this.halo_2, this.halo_3];
  }
  private get totems() {
    return [this.totem_1, this.totem_2, this.totem_3];
  }
  protected get totemIds(): number[] {
    return this.totems.map(totem => totem.getCraftId());
  }

  protected override onCreate(): void {
    super.onCreate();
    for (const [team, totem] of this.totems.entries()) {
      this.halos[team].showTeam(team + 1);
      totem.showTeam(team + 1);
      totem.hideDes();
    }
    this.setTotems(this.storedTotemIds());
    const buttons = [this.btn_team_1, this.btn_team_2, this.btn_team_3];
    new TeamSwap(buttons, [this.img_mask_1, this.img_mask_2, this.img_mask_3], (a, b) => {
      if (!this.isEmpty(a) || !this.isEmpty(b)) this.swapTeams(a, b);
    });
  }

  protected override reactions(): Reactions {
    return { [EEvent.Battle_CraftUpdate]: () => this.reserveTotems() };
  }

  protected showRows(): void {
    for (const [team, halo] of this.halos.entries()) halo.setHalos(this.cardsOf(team));
  }

  protected setTotems(ids: readonly number[]): void {
    for (const [team, totem] of this.totems.entries()) totem.setCardId(ids[team] ?? 0, this.teamTypes[team]);
    this.reserveTotems();
  }

  /** A totem serves one team at most: the picker leaves out those of the others. */
  private reserveTotems(): void {
    for (const totem of this.totems) totem.saveFilterId(this.totemIds.filter(Boolean));
  }

  protected isEmpty(team: number): boolean {
    return !this.idsOf(team).some(Boolean);
  }

  /** The totems stay where they are. */
  protected swapTeams(a: number, b: number): void {
    for (let slot = 0; slot < FORMATION_SIZE; slot++)
      this.exchange(a * FORMATION_SIZE + slot, b * FORMATION_SIZE + slot);
    this.showFormation();
  }
}
