import { afterEach, beforeEach, vi } from 'vitest';
import { Server } from '../Server';
import type { Player } from './Player';
import { TestClient } from './TestClient';

export let server: Server;
/** The beginner's connection. */
export let client: TestClient;
export let player: Player;

/** Gives each test of a file its own server, with one connected beginner. No tick of its clock pushes anything. */
export function useBeginner(): void {
  beforeEach(async () => {
    vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] });
    server = await Server.start({ isNew: true });
    client = await TestClient.enter(server, 'ann');
    [player] = server.game.everybody();
  });
  afterEach(async () => {
    await server.stop();
    vi.useRealTimers();
  });
}
