import { JJCTeamData } from '#app/data/JJCTeamData';
import { RoleData } from '#app/data/RoleData';
import { JJCTeamModel } from '#app/model/JJCTeamModel';
import { AView } from '#core/base/AView';
import type { Reactions } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { Nodes } from '#generated/nodes';
import { openNewTeam } from './showTeam';

export interface JJCTeamCreate extends Nodes<'jjc/team/JJCTeamCreate'> {}

/** Founds a team. */
export class JJCTeamCreate extends AView {
  protected override onCreate(): void {
    this.input_name.prompt = RoleData.nick || '输入队伍名字';
    this.btn_create.on('click', this, this.onFound);
    this.whenDone(ProtoDef.onCreateArenaTeamReq_1171004, () => JJCTeamData.checkHaveTeam() && this.close());
  }

  private onFound(): void {
    const { text, prompt } = this.input_name;
    JJCTeamModel.CreateArenaTeamReq_1171004(text || prompt, Number(this.input_power.text));
  }

  protected override reactions(): Reactions {
    return {
      // Also when a captain has accepted the player meanwhile.
      [EEvent.jjc_1171002]: () => {
        if (!JJCTeamData.checkHaveTeam()) return;
        this.close();
        openNewTeam();
      },
    };
  }
}
