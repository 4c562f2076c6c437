import { SignData } from '#app/data/SignData';
import { RedPointMgr } from '#app/manager/RedPointMgr';
import { SignModel } from '#app/model/SignModel';
import { GameConst } from '#client/GameConst';
import { GameRuleType } from '#core/config/GameRulesConfig';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import type { Node } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { SIGN_ROUND_DAYS, SignState } from '#enums/tasks';
import type { SignInInfo } from '#formats/messages/loginRewards';
import type { Nodes } from '#generated/nodes';
import { ActivityBase } from '../activity/ActivityBase';

export interface SignMainView extends Nodes<'sign/SignMain'> {}

const signedDays = (days: readonly SignInInfo[]): number =>
  days.filter(({ type }) => type === SignState.Claimed).length;

const isClaimable = ({ type, payType }: SignInInfo): boolean =>
  type === SignState.Claimable || (payType === SignState.Claimable && GameConst.isPay());

/** Both rewards of the last day are claimed, and no other waits. */
const isRoundOver = (days: readonly SignInInfo[]): boolean =>
  signedDays(days) >= SIGN_ROUND_DAYS &&
  days[SIGN_ROUND_DAYS - 1].payType === SignState.Claimed &&
  !days.some(({ payType }) => payType === SignState.Claimable);

/** The monthly sign-in, a page of the activity window. */
export class SignMainView extends ActivityBase {
  protected override onCreate(): void {
    this.btn_help.on('click', this, () => R.notifyView(EEvent.RulesView, GameRuleType.Sign));
    this.showDays();
    SignModel.SignInInfoReq();
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.SignMain2]: ({ day }) => SignModel.SignInReq(day),
      [EEvent.SignRefresh]: () => isRoundOver(SignData.getReawrdsData() ?? []) && SignModel.SignInInfoReq(),
      [EEvent.msgVipDataUpdate]: () => SignModel.SignInInfoReq(),
      [EEvent.SignReqSucc]: () => this.onSigned(),
      [EEvent.SignSucc]: () => this.onSigned(),
    };
  }

  private onSigned(): void {
    this.showDays();
    this.list_day.startAt(isClaimable, SignData.round);
    RedPointMgr.updateRedPoint(EFuncType.Sign);
  }

  /** The guide points at this. */
  get canGetNode(): Node | null {
    const index = SignData.getReawrdsData()?.findIndex(({ type }) => type === SignState.Claimable) ?? -1;
    return this.list_day.getCell(index) ?? null;
  }

  private showDays(): void {
    const days = SignData.getReawrdsData();
    if (!days) return;
    this.lbl_signed.text = `${signedDays(days)}/${SIGN_ROUND_DAYS}`;
    this.list_day.update(days);
  }
}
