import { expect, test } from 'vitest';
import { ProtoDef } from '#enums/ProtoDef';
import { Server } from '../../Server';
import { TestClient } from '../TestClient';

test('reading tips is rewarded a limited number of times a day', async () => {
  const server = await Server.start({ isNew: true });
  const client = await TestClient.enter(server, 'ann');
  let paid = 0;
  for (let i = 0; i < 7; i++) {
    expect(await client.ask(ProtoDef.onPromptAwardReq)).toEqual({});
    if (client.names.includes('onAwardShowResp')) paid++;
  }
  expect(paid).toBe(5);
  await server.stop();
});
