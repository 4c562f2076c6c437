import { expect, test } from 'vitest';
import { VipData } from '#app/data/VipData';
import { FuncUtils } from '#app/utils/FuncUtils';
import type { GMView } from '#app/view/test/GMView';
import { R } from '#core/R';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { click } from './click';
import * as game from './quietGame';

game.useGame();

const ROWS = ['answer', 'heroAttr', 'signUp', 'hangUp', 'vipTask', 'lucky'] as const;

/** Fills a row of the testers' console and sends it. */
async function send(row: (typeof ROWS)[number], text: string): Promise<void> {
  R.notifyView(EEvent.Demo_GMView);
  const view = await game.see<GMView>('GMView');
  // Most rows are scrolled out of sight.
  view[`txt_${row}`].text = text;
  click(view[`btn_${row}`]);
  await game.closeViews();
}

test('no row of the console ends up as a line of the world chat', async () => {
  const { client } = await game.joinAs('listener');
  for (const row of ROWS) await send(row, '1');
  expect(game.sent(ProtoDef.onChatGroup)).toHaveLength(ROWS.length);
  const lines = client.bodies(ProtoDef.onChatGroup).map(({ chatMsg }) => chatMsg?.chatData);
  expect(lines.filter(line => line?.startsWith('@'))).toEqual([]);
});

test('the console moves the task road, and opens the lucky quiz', async () => {
  await send('vipTask', '3');
  expect(VipData.taskGroupNum()).toBe(3);

  await send('lucky', '2');
  await send('lucky', '1');
  // The client requests the new day's calendar two seconds after midnight.
  await game.pass(3000);
  FuncUtils.jumpByFunId(EFuncType.LuckyQue);
  await game.see('LuckyQueMainView');
});
