import { expect, test } from 'vitest';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { Node } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import '../../../tests/stage';
import { GameCtrl } from './GameCtrl';

class Box extends Node {
  readonly heard: object[] = [];
  addDialog(invitation: object): void {
    this.heard.push(invitation);
  }
}

test('invitations gather in one place, which a logout clears', () => {
  const boxes: Box[] = [];
  ports.invitations = () => {
    boxes.push(new Box().resize(200, 100));
    return boxes.at(-1)!;
  };
  GameCtrl.register();
  for (const body of [undefined, { id: 1 }, { id: 2 }]) R.notifyView(EEvent.Mine_PopInviteDialog, body);
  expect(boxes.map(({ heard, x }) => [heard, x])).toEqual([[[{ id: 1 }, { id: 2 }], 750 - 239]]);
  R.notifyView(EEvent.Logout);
  R.notifyView(EEvent.Mine_PopInviteDialog, { id: 3 });
  expect([boxes[0].destroyed, boxes[1].heard, boxes[1].isLive]).toEqual([true, [{ id: 3 }], true]);
});
