import { MsgTips } from '#app/components/pop/MsgTips';
import { BattleSetData } from '#app/data/BattleSetData';
import { HeroData } from '#app/data/HeroData';
import type { EditorOptions } from '#app/view/jjc/formation/RowsEditor';
import { ThreeTeamEditor } from '#app/view/jjc/formation/ThreeTeamEditor';
import type { Reactions } from '#core/notifications';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { FORMATION_SIZE, FormationType } from '#enums/formation';
import type { Nodes } from '#generated/nodes';
import type { LineUpChoice } from './BattleTeamSetItem';
import { TEAMS_FULL } from './MultiplexBattleSetView';

export interface BattleTeamSetView extends Pick<Nodes<'battleSet/multiplex/BattleTeamSetView'>, 'list_lineUps'> {}

const TEAMS = [0, 1, 2];

/** The player's saved formations that hold a hero, each once. */
function savedLineUps(): number[][] {
  const lineUps = Object.values(BattleSetData.battleSetData).map(({ team }) =>
    Array.from({ length: FORMATION_SIZE }, (_, slot) => HeroData.getHeroById(team[slot] ?? 0)?.id ?? 0),
  );
  return [...new Map(lineUps.filter(ids => ids.some(Boolean)).map(ids => [ids.join(), ids])).values()];
}

/** Fills three teams with whole line-ups. No mode fights with them yet, so it saves nothing. */
export class BattleTeamSetView extends ThreeTeamEditor<EditorOptions & { functionType: EFuncType }> {
  protected readonly formationType = FormationType.MINE_TEAM_WAR_ATK;

  protected override get isAttack(): boolean {
    return true;
  }

  protected override onCreate(): void {
    super.onCreate();
    this.m_pSort.visible = this.list_item.visible = this.lbl_hint.visible = false;
    const lineUps = this.options.functionType === EFuncType.TeamMine ? savedLineUps() : [];
    this.list_lineUps.array = lineUps.map(data => ({ data, isJoin: false }));
  }

  protected override reactions(): Reactions {
    return { ...super.reactions(), [EEvent.Battle_TeamSetUpdate]: choice => this.onChoice(choice) };
  }

  private teamWith(ids: readonly number[]): number | undefined {
    return TEAMS.find(team => this.idsOf(team).join() === ids.join());
  }

  private onChoice({ isJoin, data }: LineUpChoice): void {
    const team = isJoin ? TEAMS.find(one => this.isEmpty(one)) : this.teamWith(data);
    if (team !== undefined)
      this.heroIds.splice(team * FORMATION_SIZE, FORMATION_SIZE, ...data.map(id => (isJoin ? id : 0)));
    else if (isJoin) MsgTips.tipsError(TEAMS_FULL);
    this.showFormation();
    const choices = this.list_lineUps.array as LineUpChoice[];
    this.list_lineUps.update(choices.map(({ data }) => ({ data, isJoin: this.teamWith(data) !== undefined })));
  }

  /** Single heroes can't be moved. */
  override heroAt(): undefined {}

  protected storedHeroIds(): number[] {
    return [];
  }
  protected storedTotemIds(): number[] {
    return [];
  }
  protected findFault(): undefined {}
  protected send(): void {}
}
