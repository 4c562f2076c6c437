import { spHeadEntries } from '#app/view/roleSet/headEntries';

import type { Openings } from '.';

export default {
  FuncNoticeView: () => ({ name: 0, funIcon: 'x.png', showHerald: 0, funcDes: 0 }),
  LevelRewardView: () => ({ oldLevel: 4, nowLevel: 5 }),
  SpHeadDetailView: () => ({ newData: spHeadEntries()[0] }),
} satisfies Openings;
