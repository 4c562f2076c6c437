import { expect, test } from 'vitest';
import { MineInviteDialog } from '#app/view/mine/comp/team/MineInviteDialog';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import '../../../tests/stage';
import { GameCtrl } from './GameCtrl';

test('received invitations are listed together, and a logout clears them', () => {
  const shown = () => R.app.topLayer.children.filter(node => node instanceof MineInviteDialog);
  GameCtrl.register();
  for (const body of [undefined, { id: 1 }, { id: 2 }]) R.notifyView(EEvent.Mine_PopInviteDialog, body);
  expect(shown().map(({ waiting, x }) => [waiting, x])).toEqual([[[{ id: 1 }, { id: 2 }], 750 - 239]]);
  R.notifyView(EEvent.Logout);
  R.notifyView(EEvent.Mine_PopInviteDialog, { id: 3 });
  expect(shown().map(({ waiting }) => waiting)).toEqual([[{ id: 3 }]]);
});
