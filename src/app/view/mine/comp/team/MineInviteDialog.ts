import { AComponent } from '#core/component/AComponent';
import type { Nodes } from '#generated/nodes';
import { MineInviteDiaScript } from '../../script/MineInviteDiaScript';
import type { MineInvitation } from './MineInviteDiaComp';

export interface MineInviteDialog extends Nodes<'mine/comp/team/MineInviteDialog'> {}

const MAX_WAITING = 4;

/** The invitations into mine teams, on the top layer. */
export class MineInviteDialog extends AComponent {
  readonly waiting: MineInvitation[] = [];

  protected override onCreate(): void {
    this.addScript(MineInviteDiaScript);
  }

  addDialog(invitation: MineInvitation): void {
    if (this.waiting.length < MAX_WAITING) this.waiting.push(invitation);
  }
}
