import { GameRuleType } from '#app/config/GameRulesConfig';
import { FetterData } from '#app/data/FetterData';
import { FetterModel } from '#app/model/FetterModel';
import { GameConst } from '#client/GameConst';
import { AView } from '#core/base/AView';
import { R } from '#core/R';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';
import { addFetterRules } from './rules';

export interface FetterAll extends Nodes<'fetter/FetterAll'> {}

const NOTCH_HEIGHT = 60;

/** The page of all bonds, in the compose window. */
export class FetterAll extends AView {
  protected override onCreate(): void {
    if (!FetterData.arrMyAid) FetterModel.GetHelpHeroReq_1321000();
    if (GameConst.isIphoneX) this.btn_help.y += NOTCH_HEIGHT;
    this.lbl_hint.visible = !GameConst.isIphoneX;
    this.btn_help.visible = addFetterRules();
    this.btn_help.on('click', this, () => R.notifyView(EEvent.RulesView, GameRuleType.HeroFetter));
    this.btn_myAid.on('click', this, () => R.notifyView(EEvent.FetterMyAid));
    this.list.on('tap', this, (index: number) =>
      R.notifyView(EEvent.HeroFetter, { type: [FetterData.arrType[index]], stats: 1 }),
    );
    this.onRefresh();
  }

  override onRefresh(): void {
    this.list.update(FetterData.arrType);
    this.btn_myAid.redPoint = FetterData.hasFreeSlot;
  }

  override getObservers(): string[] {
    return [EEvent.Fetter_1321000, EEvent.Fetter_1321022, EEvent.Fetter_1321050];
  }
  override handleMessage(): void {
    this.onRefresh();
    R.notifyView(EEvent.RedCheck, { key: EFuncType.HeroFetter });
  }
}
