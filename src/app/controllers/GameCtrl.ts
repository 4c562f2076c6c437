import { MsgTips } from '#app/components/pop/MsgTips';
import type { HeroInfo } from '#app/data/HeroData';
import type { Award } from '#app/data/reward/record';
import { LoadResView } from '#app/view/battle/load/LoadResView';
import { HeroPowerUpComp } from '#app/view/hero/comp/HeroPowerUpComp';
import { AwardMsgTips } from '#app/view/tips/AwardMsgTips';
import { Ctrl } from '#core/Ctrl';
import { EEvent } from '#enums/event/EEvent';

interface Gains {
  rewData?: readonly Pick<Award, 'item'>[];
  /** Says it in other words. */
  customLb?: string;
}

/** A hero before and after. */
interface Change {
  oldHeroInfo: HeroInfo;
  newHeroInfo: HeroInfo;
}

/** Shows what lies over all views, and takes it away at logout. */
export class GameCtrl extends Ctrl {
  private readonly ears: Record<string, (body: never) => void> = {
    [EEvent.AwardMsgTips]: ({ rewData, customLb }: Gains) => AwardMsgTips.tipsAwards(rewData, customLb),
    [EEvent.HeroPowerUpComp]: ({ oldHeroInfo, newHeroInfo }: Change) => HeroPowerUpComp.Show(oldHeroInfo, newHeroInfo),
    [EEvent.Logout]() {
      MsgTips.clear();
      LoadResView.clear();
    },
  };

  override registerListens(): readonly string[] {
    return Object.keys(this.ears);
  }

  override execute(name: string, body: unknown): void {
    this.ears[name](body as never);
  }
}
