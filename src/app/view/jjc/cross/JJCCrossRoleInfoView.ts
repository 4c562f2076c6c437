import { JJCCrossData } from '#app/data/JJCCrossData';
import { JJCCrossModel } from '#app/model/JJCCrossModel';
import { AView } from '#core/base/AView';
import { sayError } from '#core/common/log';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { CrossFormation, EditorMode } from '#enums/arenas';
import { EEvent } from '#enums/event/EEvent';
import { FORMATION_SIZE } from '#enums/formation';
import { ARENA_TICKET } from '#enums/ladder';
import { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { Nodes } from '#generated/nodes';
import { showAthlete, TeamsKind, type TeamsOptions } from './showAthlete';

export interface JJCCrossRoleInfoView extends Nodes<'jjc/cross/JJCCrossRoleInfo'> {}

const TEXT_FIGHT = 1091009;
/** A melee opponent's heroes in this team stay secret. */
const SECRET_TEAM = 2;

/** A player's three teams. For a melee opponent it leads on to the fight. */
export class JJCCrossRoleInfoView extends AView<TeamsOptions> {
  private get options(): TeamsOptions {
    return this.data;
  }
  private get isOpponent(): boolean {
    return this.options.type === TeamsKind.Opponent;
  }

  protected override onCreate(): void {
    const { info, type, seasonId = 0 } = this.options;
    showAthlete(this, info);
    this.lbl_server.text = info.serverId ?? '';
    if (this.isOpponent) {
      this.btn_fight.lan = TEXT_FIGHT;
      this.dimWhileWaiting(this.btn_fight, ProtoDef.onArenaCrossPreMatchFightReq_261004);
      this.closeWhenDone(ProtoDef.onArenaCrossPreMatchFightReq_261004);
    }
    this.onRefresh();
    this.btn_fight.on('click', this, this.onButton);
    if (type === TeamsKind.King) JJCCrossModel.CrossArenaKingFormationReq_261018(info.rid, seasonId);
    else JJCCrossModel.ArenaGetAthleteFormation3V3Req_261010(info.rid, CrossFormation.Defence);
  }

  /** The free challenges begin anew at midnight. */
  override onRefresh(): void {
    if (this.isOpponent && !JJCCrossData.hasFreeChallenge) this.btn_fight.setItemJSON(ARENA_TICKET);
    else this.btn_fight.hideItem();
  }

  protected override reactions(): Reactions {
    return { [EEvent.jjc_261010]: this.fillTeams.bind(this), [EEvent.jjc_261018]: this.fillTeams.bind(this) };
  }

  private fillTeams({ rid, formation }: Reply<ProtoDef.onCrossArenaKingFormationReq_261018>): void {
    // The screens below ask for the player's own teams with the same message.
    if (rid !== this.options.info.rid) return;
    if (!formation) {
      sayError('body.formation == null');
      return;
    }
    for (const [team, { icons }] of [this.team_1, this.team_2, this.team_3].entries())
      for (const { pos, cardId, level } of formation.formations[team]?.entities ?? []) {
        const icon = icons[pos - team * FORMATION_SIZE];
        if (!cardId || !icon) continue;
        if (this.isOpponent && team === SECRET_TEAM) icon.setEmpty();
        else icon.setHeroCardId(cardId, level);
      }
  }

  private onButton(): void {
    const { rid } = this.options.info;
    if (!this.isOpponent) this.close();
    else R.notifyView(EEvent.jjc_cross_battle_set, { rid, type: EditorMode.Attack, cBack: () => this.close() });
  }
}
