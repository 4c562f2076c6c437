import { Script, subjects } from '#engine';
import { MineInviteDiaComp } from '../comp/team/MineInviteDiaComp';
import type { MineInviteDialog } from '../comp/team/MineInviteDialog';

/** Shows one waiting invitation a frame, the newest first. */
export class MineInviteDiaScript extends Script<MineInviteDialog> {
  override onUpdate(): void {
    const { owner } = this;
    const invitation = owner.waiting.pop();
    if (invitation) owner.box_dialogs.addChild(new MineInviteDiaComp()).show(invitation);
    owner.visible = owner.box_dialogs.numChildren > 0;
    // One that comes or goes moves the others.
    subjects.set(owner, owner.box_dialogs.numChildren);
  }
}
