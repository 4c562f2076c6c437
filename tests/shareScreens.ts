import { test } from 'vitest';
import { isWanted, type Named } from './allScreens';
import { useGame } from './quietGame';

/** The part of the screens that one of several test files tests. They run side by side, each with a game of its own. */
export function shareScreens<Each extends Named>(all: readonly Each[], shard: number, shards: number): Each[] {
  const share = all.filter(isWanted).filter((_, index) => index % shards === shard - 1);
  if (share.length) useGame({ isShared: true });
  else test.skip('no wanted screen is in this shard');
  return share;
}
