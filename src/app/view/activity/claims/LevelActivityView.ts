import { ActLoginData } from '#app/data/ActLoginData';
import { RoleData } from '#app/data/RoleData';
import { ActLoginModel } from '#app/model/ActLoginModel';
import { L } from '#core/config/L';
import { EEvent } from '#enums/event/EEvent';
import type { Cfg } from '#formats/records';
import type { Claim } from '../tiers/ClaimItem';
import { claimStateOf } from '../tiers/ClaimItem';
import { ClaimPage, claimedLast } from '../tiers/ClaimPage';
import { highlighted } from '../tiers/highlighted';

const TEXT_GOAL = 6002012;
const CAPTIONS = { ready: 6002010, unreached: 6002013 };
/** Tiers above this level show only to players who have reached it. */
const VETERAN_LEVEL = 150;

/** Rewards for the player's levels. */
export class LevelActivityView extends ClaimPage<Cfg<'BluntClassActivitCfg'>> {
  protected readonly updateEvent = EEvent.Activity_Level_Update;

  protected override onCreate(): void {
    this.bgcomp.showTime = false;
  }

  /** It has no countdown. */
  override onTabSelect(): void {}

  /** It is never marked as seen. */
  protected override updateRedPoint(): void {
    this.sendRedPointCheck();
  }

  protected describe(): Claim[] {
    const own = RoleData.level;
    const rows = this.configList.filter(({ level }) => level <= VETERAN_LEVEL || own >= VETERAN_LEVEL);
    const claims = rows
      .sort((a, b) => a.level - b.level)
      .map(({ id, busActId, level, reward }) => ({
        text: L.getLanFM(TEXT_GOAL, highlighted(level)),
        progress: `${own} / ${level}`,
        share: own / level,
        rewards: reward,
        state: claimStateOf(ActLoginData.getLevelData(id)?.state),
        captions: CAPTIONS,
        claim: () => ActLoginModel.ReqGradeActiRewRec(busActId, id),
      }));
    return claimedLast(claims);
  }
}
