import { spHeadEntries } from '#app/view/roleSet/headEntries';

import type { Openings } from '.';

export default {
  FuncNoticeView: () => ({ name: 0, funIcon: 'x.png', showHerald: 0, funcDes: 0 }),
  // A level that opens no function: its notice would follow, and be counted as left behind.
  LevelRewardView: () => ({ oldLevel: 99, nowLevel: 100 }),
  SpHeadDetailView: () => ({ newData: spHeadEntries()[0] }),
} satisfies Openings;
