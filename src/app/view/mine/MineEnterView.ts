import { MsgTips } from '#app/components/pop/MsgTips';
import { BattleSetData } from '#app/data/BattleSetData';
import { MineData } from '#app/data/MineData';
import { MineTeamData } from '#app/data/MineTeamData';
import { MineModel } from '#app/model/MineModel';
import { AView } from '#core/base/AView';
import { C } from '#core/config/C';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { easing, tweens } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import { FormationType } from '#enums/formation';
import { EMineGameType } from '#enums/MineEnums';
import type { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { Nodes } from '#generated/nodes';
import { editOffer, openRules, openShop, shopName } from './shared';

export interface MineEnterView extends Nodes<'mine/MineEnterView'> {}

const TEXT_SINGLE_CLOSED = 1151030;
const TEXT_TEAM_CLOSED = 1151031;
const SLIDE_MS = 360;

/** The choice between the single mode and the team mode. */
export class MineEnterView extends AView {
  override $viewName = 'MineEnterView';
  private state?: Reply<ProtoDef.MineTeamInfoReq>;
  /** At most one hall or room opens each time that this screen is on top. */
  private isEnabled = true;

  protected override onCreate(): void {
    this.showBack();
    for (const [i, card] of [this.card_single, this.card_team].entries()) {
      const row = C.MineZoneCfg[i + 1];
      if (row) card.setConifg(row);
      card.centerX = i ? this.width : -this.width;
      tweens.to(card, { centerX: 0 }, SLIDE_MS, { ease: easing.back.out });
    }
    this.img_bg.setScale(1.2);
    tweens.to(this.img_bg, { scaleX: 1, scaleY: 1 }, 500, { ease: easing.quad.out });
    this.keepBelowNotch(this.box_top);
    this.lbl_shop.text = shopName();
    this.addChild(this.btn_shop).on('click', this, openShop);
    this.btn_rules.on('click', this, openRules);
    this.card_single.on('click', this, this.onSingle);
    this.card_team.on('click', this, this.onTeam);
    MineModel.ReqMineTeamInfo();
  }

  override onRefresh(): void {
    this.isEnabled = true;
    MineModel.ReqMineTeamInfo();
  }

  override toDestroy(): void {
    MineTeamData.cancelJoining();
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.Mine_EnterUpdate]: state => {
        this.state = state;
        if (state.isSave) BattleSetData.setBattleSetData(FormationType.MINE_WAR_SAVE, state.heroCode, state.totemId);
        // Under a window, perhaps the line-up that the link has opened, it waits: `onRefresh` asks again.
        if (ViewMgr.view === this) this.followRecruitLink();
      },
      [EEvent.Mine_Team_1259012]: ({ my }) => {
        if (!this.takeTurn() || ViewMgr.view !== this) return;
        if (my) MineTeamData.createTeam2(my);
        openTeam(my !== undefined);
      },
      // A team may have accepted the player while they changed the line-up.
      [EEvent.Mine_Team_1259000]: () => {
        if (this.takeTurn() && !MineTeamData.isInviteJoin) openTeam(MineTeamData.getHaveTeam());
      },
      [EEvent.Mine_Team_1]: () => this.followRecruitLink(),
    };
  }

  private takeTurn(): boolean {
    const { isEnabled } = this;
    this.isEnabled = false;
    return isEnabled;
  }

  private followRecruitLink(): void {
    if (MineTeamData.recruitTeamId) this.onTeam();
  }

  /** Both modes share one store, so a held team rules the single map out. */
  private onSingle(): void {
    if (!MineData.getOpenByGameType(EMineGameType.SingleMine)) MsgTips.tipsError2Tag(TEXT_SINGLE_CLOSED);
    else if (MineTeamData.isTeamMine()) {
      MsgTips.tipsError('您已加入队伍');
      R.notifyView(EEvent.Mine_TeamInfoViewOpen);
    } else R.notifyView(EEvent.Mine_MianViewOpen);
  }

  private onTeam(): void {
    const { state } = this;
    if (!MineData.getOpenByGameType(EMineGameType.TeamMine)) MsgTips.tipsError2Tag(TEXT_TEAM_CLOSED);
    else if (!state) return;
    else if (!state.isSave) editOffer();
    else if (state.isTeam) MineModel.ReqTeamMineData();
    else if (!MineTeamData.recruitTeamId) MineModel.MTShowTeamReq_1259012();
    else if (this.takeTurn()) R.notifyView(EEvent.Mine_CreateTeamViewOpen);
  }
}

const openTeam = (isMember: boolean): void =>
  R.notifyView(isMember ? EEvent.Mine_TeamInfoViewOpen : EEvent.Mine_CreateTeamViewOpen);
