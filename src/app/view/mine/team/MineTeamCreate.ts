import { RoleData } from '#app/data/RoleData';
import { MineModel } from '#app/model/MineModel';
import { AView } from '#core/base/AView';
import type { Reactions } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';

export interface MineTeamCreate extends Nodes<'mine/team/MineTeamCreate'> {}

/** Founds a team. */
export class MineTeamCreate extends AView {
  protected override onCreate(): void {
    const { input_name, input_power } = this;
    input_name.prompt = RoleData.nick || '输入队伍名字';
    this.btn_create.on('click', this, () =>
      MineModel.ReqCreateTeam(input_name.text || input_name.prompt, Number(input_power.text)),
    );
  }

  protected override reactions(): Reactions {
    return { [EEvent.Mine_CloseCreateTeamView]: () => this.close() };
  }
}
