import { FetterData } from '#app/data/FetterData';
import { FetterModel } from '#app/model/FetterModel';
import { GameConst } from '#client/GameConst';
import { AView } from '#core/base/AView';
import { GameRuleType } from '#core/config/GameRulesConfig';
import { OpeningRequests } from '#core/net/OpeningRequests';
import type { NotificationName } from '#core/notifications';
import { R } from '#core/R';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';
import { addFetterRules } from './rules';

export interface FetterAll extends Nodes<'fetter/FetterAll'> {}

/** The page of all bonds, in the compose window. */
export class FetterAll extends AView {
  protected override onCreate(): void {
    OpeningRequests.askUnless(FetterData.arrMyAid, () => FetterModel.GetHelpHeroReq_1321000());
    this.btn_myAid.on('click', this, () => R.notifyView(EEvent.FetterMyAid));
    this.list.on('tap', this, (index: number) =>
      R.notifyView(EEvent.HeroFetter, { type: [FetterData.arrType[index]], stats: 1 }),
    );
    this.showList();
  }

  /** Lowered tabs take the room of the hint. */
  override onResize(): void {
    const { notch } = GameConst;
    this.lbl_hint.visible = notch === 0;
    this.list.top = Math.max(250, 190 + notch);
  }

  override onRefresh(): void {
    this.tabView?.showCoins(EFuncType.HeroFetter, addFetterRules() ? GameRuleType.HeroFetter : undefined);
    this.showList();
  }

  private showList(): void {
    this.list.update(FetterData.arrType);
    this.list.startAt(FetterData.checkFetterIconShowRed);
    this.btn_myAid.redPoint = FetterData.hasFreeSlot;
  }

  override getObservers(): NotificationName[] {
    return [EEvent.Fetter_1321000, EEvent.Fetter_1321022, EEvent.Fetter_1321050];
  }
  override handleMessage(): void {
    this.showList();
    R.notifyView(EEvent.RedCheck, { key: EFuncType.HeroFetter });
  }
}
