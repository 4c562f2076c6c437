import { MsgTips } from '#app/components/pop/MsgTips';
import type { HeroInfo } from '#app/data/HeroData';
import type { Award } from '#app/data/reward/record';
import { LoadResView } from '#app/view/battle/load/LoadResView';
import { HeroPowerUpComp } from '#app/view/hero/comp/HeroPowerUpComp';
import type { MineInvitation } from '#app/view/mine/comp/team/MineInviteDiaComp';
import { MineInviteDialog } from '#app/view/mine/comp/team/MineInviteDialog';
import { AwardMsgTips } from '#app/view/tips/AwardMsgTips';
import { TriggerGiftTips } from '#app/view/triggerGift/TriggerGiftTips';
import { Ctrl } from '#core/Ctrl';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { ATools } from '#core/utils/ATools';
import { EEvent } from '#enums/event/EEvent';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.TriggerGiftTips]: { id: number };
    [EEvent.Mine_PopInviteDialog]: MineInvitation | undefined;
    [EEvent.AwardMsgTips]: Gains;
    [EEvent.HeroPowerUpComp]: Change;
  }
}

interface Gains {
  rewData?: readonly Pick<Award, 'item'>[];
  /** Replaces the default text. */
  customLb?: string;
}

/** A hero before and after. */
interface Change {
  oldHeroInfo: HeroInfo;
  newHeroInfo: HeroInfo;
}

/** From the right edge to the middle of the invitations. */
const FROM_RIGHT_EDGE = 239;

/** Shows what lies over all views, and takes it away at logout. */
export class GameCtrl extends Ctrl {
  private $iDialog: MineInviteDialog | null = null;
  protected override readonly routes: Reactions = {
    [EEvent.AwardMsgTips]: ({ rewData, customLb }) => AwardMsgTips.tipsAwards(rewData, customLb),
    [EEvent.HeroPowerUpComp]: ({ oldHeroInfo, newHeroInfo }) => HeroPowerUpComp.Show(oldHeroInfo, newHeroInfo),
    [EEvent.Mine_PopInviteDialog]: invitation => this.invite(invitation),
    [EEvent.TriggerGiftTips]: ({ id }) => TriggerGiftTips.showTips(id),
    [EEvent.Logout]: () => this.clear(),
  };

  private invite(invitation?: MineInvitation): void {
    if (!invitation) return;
    const { stage, topLayer } = R.app;
    if (!this.$iDialog) {
      this.$iDialog = topLayer.addChild(new MineInviteDialog());
      ATools.setAnchorCenter(this.$iDialog);
      this.$iDialog.moveTo(stage.width - FROM_RIGHT_EDGE, stage.height / 2);
    }
    this.$iDialog.addDialog(invitation);
  }

  private clear(): void {
    MsgTips.clear();
    LoadResView.clear();
    this.$iDialog?.destroy();
    this.$iDialog = null;
  }
}
