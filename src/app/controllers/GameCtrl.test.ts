import { expect, test } from 'vitest';
import { MineInviteDialog } from '#app/view/mine/comp/team/MineInviteDialog';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import '../../../tests/stage';
import { GameCtrl } from './GameCtrl';

test('received invitations are listed together, and a logout clears them', () => {
  const invitation = (teamId: number) => ({ nick: '', teamId, rid: 1 });
  const shown = () => R.app.topLayer.children.filter(node => node instanceof MineInviteDialog);
  GameCtrl.register();
  for (const body of [undefined, invitation(1), invitation(2)]) R.notifyView(EEvent.Mine_PopInviteDialog, body);
  expect(shown().map(({ waiting, x }) => [waiting, x])).toEqual([[[invitation(1), invitation(2)], 750 - 239]]);
  R.notifyView(EEvent.Logout);
  R.notifyView(EEvent.Mine_PopInviteDialog, invitation(3));
  expect(shown().map(({ waiting }) => waiting)).toEqual([[invitation(3)]]);
});
