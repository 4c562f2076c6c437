import { MsgTips } from '#app/components/pop/MsgTips';
import { getAllHeroes } from '#app/data/HeroData';
import { TeamCopyData } from '#app/data/TeamCopyData';
import { TeamCopyModel } from '#app/model/TeamCopyModel';
import { ItemBox } from '#core/component/ItemBox';
import { L } from '#core/config/L';
import { TimeUtils } from '#core/utils/TimeUtils';
import { ButtonState } from '#enums/ComEnums';
import { HEROES_PER_MEMBER, TEAM_SIZE } from '#enums/teamDungeon';
import type { TeamInfo } from '#formats/messages/teamDungeon';
import type { Nodes } from '#generated/nodes';

export interface TeamItemView extends Nodes<'teamCopy/TeamItemView'> {}

const TEXT_MEMBERS = 1140013;
const TEXT_TOO_FEW_HEROES = 90301173;

/** A team in the hall's list. */
export class TeamItemView extends ItemBox<TeamInfo> {
  private get secondsLeft(): number {
    return TeamCopyData.getLastApplyTime(this.item.teamId) - TimeUtils.getServerTime();
  }

  protected override onCreate(): void {
    this.btn_apply.on('click', this, this.onApply);
  }

  protected override dataChanged(): void {
    const { leaderHead, leaderNick, headFrame = 0, memberNum } = this.item;
    this.com_head.setHead(leaderHead);
    this.com_head.setHeadFrameId(headFrame);
    this.lbl_name.text = leaderNick;
    this.lbl_count.text = L.getLanFM(TEXT_MEMBERS, memberNum, TEAM_SIZE);
    this.btn_apply.visible = memberNum < TEAM_SIZE;
    this.updateCool();
  }

  private updateCool(): void {
    const { secondsLeft } = this;
    const isCooling = secondsLeft > 0;
    this.lbl_time.text = isCooling ? TimeUtils.format(secondsLeft) : '';
    this.btn_apply.text = isCooling ? '已申请' : '申请入队';
    this.btn_apply.currentState = isCooling ? ButtonState.GraySmall : ButtonState.YellowSmall;
  }

  private onApply(): void {
    const { teamId } = this.item;
    if (getAllHeroes().length < HEROES_PER_MEMBER) MsgTips.tipsError2Tag(TEXT_TOO_FEW_HEROES);
    else if (this.secondsLeft <= 0) {
      TeamCopyModel.applyJoinTeam(teamId);
      TeamCopyData.addApplyCool(teamId);
      this.updateCool();
    }
  }
}
