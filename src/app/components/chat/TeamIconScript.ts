import { ports } from '#core/ports';
import { R } from '#core/R';
import type { Node } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ChatScript } from './ChatScript';

/** Makes the team icon draggable; a tap opens the team. */
export class TeamIconScript extends ChatScript {
  protected override open(): void {
    if (ports.guide.isForceGuide) return;
    const { _funcType } = this.owner as Node & { _funcType?: EFuncType };
    R.notifyView(_funcType === EFuncType.TeamMine ? EEvent.Mine_TeamInfoViewOpen : EEvent.team_MainView);
  }
}
