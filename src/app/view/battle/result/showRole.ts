import type { BattleRole } from '#app/battle/report/looks';
import type { AHeadComp } from '#app/components/extend/HeadComp';
import { getHeroIconPath } from '#app/data/hero/cards';
import { C } from '#core/config/C';
import { PathMgr } from '#core/utils/PathMgr';

/** Shows a camp's leader. A monster shows its card's picture. */
export function showRole(head: AHeadComp, { head: id, lv, nick, rid = 0, tid }: BattleRole): void {
  head.setHead(id, lv, nick, rid);
  if (tid) head.setHeadImg(PathMgr.getHeroIcon(getHeroIconPath(C.HeroCfg[tid])));
}
