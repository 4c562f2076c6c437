import type { RewardRow } from '#app/components/rewards/RewardRow';
import { setting } from '#core/config/setting';
import { PathMgr } from '#core/utils/PathMgr';
import { Image } from '#engine';
import { TowerSetting } from '#enums/tower';

/** Marks the leading rewards as those of a first clear. */
export function markFirstClear(rewards: RewardRow): void {
  const count = setting(TowerSetting.FirstClearBadges);
  for (const icon of rewards.icons.slice(0, count))
    icon.addChild(
      Object.assign(new Image(PathMgr.getRes('tower/tower_first.png')), { centerX: 0, y: -6, mouseEnabled: false }),
    );
}
