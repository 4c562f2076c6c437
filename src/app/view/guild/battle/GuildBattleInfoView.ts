import { GuildWarModel } from '#app/model/GuildWarModel';
import type { Reactions } from '#core/notifications';
import { ButtonState } from '#enums/ComEnums';
import { EEvent } from '#enums/event/EEvent';
import type { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { Nodes } from '#generated/nodes';
import { GuildView } from '../GuildView';

export interface GuildBattleInfoView extends Nodes<'guild/battle/GuildBattleInfoView'> {}

type BattleLog = Reply<ProtoDef.BattleLogReq>;

/** The log of the guild's attacks and defences. */
export class GuildBattleInfoView extends GuildView {
  private log?: BattleLog;
  private kind: 'attk' | 'guard' = 'attk';

  protected override onCreate(): void {
    this.btn_attack.on('click', this, () => this.showList('attk'));
    this.btn_defence.on('click', this, () => this.showList('guard'));
    GuildWarModel.ReqBattleLog();
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.ReceiveBattleLog]: log => {
        this.log = log;
        this.showList(this.kind);
      },
    };
  }

  /** Does nothing before the log has arrived. */
  private showList(kind: 'attk' | 'guard'): void {
    if (!this.log) return;
    this.kind = kind;
    this.btn_attack.currentState = kind === 'attk' ? ButtonState.YellowSmall : ButtonState.GraySmall;
    this.btn_defence.currentState = kind === 'guard' ? ButtonState.YellowSmall : ButtonState.GraySmall;
    this.list.array = this.log[kind];
  }
}
