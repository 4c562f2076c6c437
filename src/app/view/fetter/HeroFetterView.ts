import { FetterData } from '#app/data/FetterData';
import { FetterModel } from '#app/model/FetterModel';
import { AView } from '#core/base/AView';
import { ConfigUtils } from '#core/config/ConfigUtils';
import { GameRuleType } from '#core/config/GameRulesConfig';
import { L } from '#core/config/L';
import { OpeningRequests } from '#core/net/OpeningRequests';
import type { NotificationName } from '#core/notifications';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';
import { FetterSlot } from './FetterSlot';
import { addFetterRules } from './rules';

export interface HeroFetterView extends Nodes<'fetter/HeroFetter'> {}

const FROM_LIST = 1;
const FROM_ALBUM = 2;
const TABS_ROOM = 70;
const BUTTONS_ROOM = 100;

/** The slots and steps of a bond. `stats` is 0 from a hero's page, 1 from the list of bonds, 2 from the album. */
export class HeroFetterView extends AView<{ type: number[]; stats: number }> {
  private type = 0;

  protected override onCreate(): void {
    const { type: types, stats } = this.data;
    const nameOf = (type: number) =>
      FetterData.getFetterName(type) ? L.getLan(FetterData.getFetterName(type)) : '英雄羁绊';
    if (addFetterRules()) this.popUp.ruleType = GameRuleType.HeroFetter;
    OpeningRequests.askUnless(FetterData.arrMyAid, () => FetterModel.GetHelpHeroReq_1321000());
    this.type = types[0];
    this.list_tab.visible = types.length > 1;
    if (types.length > 1) {
      this.list_tab.array = types.map(type => ({ type, text: nameOf(type) }));
      this.list_tab.selectQuietly(0);
      this.list_tab.selectHandler = index => {
        this.type = types[index];
        this.showBond();
      };
    } else {
      this.popUp.title = nameOf(this.type);
      this.box_bond.y -= TABS_ROOM;
      this.height -= TABS_ROOM;
    }
    this.btn_all.visible = this.btn_myAid.visible = stats !== FROM_LIST;
    if (stats === FROM_LIST) this.height -= BUTTONS_ROOM;
    this.btn_myAid.on('click', this, () => R.notifyView(EEvent.FetterMyAid));
    this.btn_all.on('click', this, () => {
      this.close();
      R.notifyView(EEvent.FetterAll);
    });
    this.showBond();
  }

  override getObservers(): NotificationName[] {
    return [EEvent.Fetter_1321000, EEvent.Fetter_1321020, EEvent.Fetter_1321022, EEvent.Fetter_1321050];
  }
  override handleMessage(): void {
    this.list_tab.redraw();
    this.showBond();
  }

  private showBond(): void {
    const { type } = this;
    const isPreview = this.data.stats === FROM_ALBUM;
    const active = isPreview ? [] : FetterData.getFetter(type).activityFetters;
    this.btn_myAid.redPoint = FetterData.checkMyAidShowRed();
    this.list_step.array = ConfigUtils.getHeroFetterMap(type).map(step => ({
      step,
      isActive: active.includes(step.id),
    }));
    FetterSlot.fill(this.box_slots, { type, isPreview, showsOwner: true }, heroId => {
      if (isPreview) return;
      // Only who lends may borrow.
      if (FetterData.arrMyAid?.length) R.notifyView(EEvent.FetterOtherAid, { heroId, type });
      else R.notifyView(EEvent.FetterMyAid);
    });
  }
}
