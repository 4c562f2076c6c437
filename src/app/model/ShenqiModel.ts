import { HeroData } from '#app/data/HeroData';
import { ItemData } from '#app/data/ItemData';
import { AModel } from '#core/base/Model';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { HeroNav } from '#enums/event/HeroNav';
import { ProtoDef } from '#enums/ProtoDef';
import { EAwardTitileType } from '#enums/RewardType';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { Reply, RequestOf } from '#formats/messages';
import type { GItem } from '#formats/records';
import { Pages } from './Pages';

/** The artifact bag, and the star-up of a worn artifact. */
export class ShenqiModel extends AModel {
  private static readonly pages = new Pages(() => {
    ItemData.shenqiData = {};
  });

  static register(): void {
    ShenqiModel.addProto(ProtoDef.onLoadShenqi, ProtoDef.onGetShenqi, ProtoDef.onCostShenqi);
    ShenqiModel.addProto(ProtoDef.onHeroShenqiStarUp);
    ShenqiModel.addGuard(ProtoDef.onShenqiSell, {
      about: ({ churinga }: RequestOf<ProtoDef.onShenqiSell>) => churinga.churingaId,
    });
    ShenqiModel.addGuard(ProtoDef.onHeroShenqiStarUp);
  }

  static onLoadShenqi({ churinga, isEnd }: Reply<ProtoDef.onLoadShenqi>): void {
    ShenqiModel.pages.turn(isEnd);
    ItemData.initShenqiList(churinga);
    if (isEnd) R.notifyView(EEvent.Bag_UpdateShenqi);
  }
  static onGetShenqi({ churinga }: Reply<ProtoDef.onGetShenqi>): void {
    ItemData.addShenqi(churinga);
    R.notifyView(EEvent.Bag_UpdateShenqi);
  }
  static onCostShenqi({ churinga }: Reply<ProtoDef.onCostShenqi>): void {
    ItemData.costShenqi(churinga);
    R.notifyView(EEvent.Bag_UpdateShenqi);
  }

  static sell(churingaId: number, num: number): void {
    ShenqiModel.sendMsg(ProtoDef.onShenqiSell, { churinga: { churingaId, num } });
  }

  static HeroChuringaStarUpReq(heroCode: number, cost: readonly GItem[]): void {
    ShenqiModel.sendMsg(ProtoDef.onHeroShenqiStarUp, { heroCode, cost });
  }
  /** The hero update has come before, so the record holds the new artifact. */
  static onHeroShenqiStarUp({ heroCode }: Reply<ProtoDef.onHeroShenqiStarUp>): void {
    R.notifyView(EEvent.Equip_ShenqiUpgradeSucc);
    const hero = HeroData.getHeroById(heroCode);
    if (!hero) return;
    const itemList = [{ attr: RoleAttrEnum.Shenqi, id: hero.churingaId, num: 1 }];
    R.notifyView(EEvent.AwardTips, { titleType: EAwardTitileType.GetItem, itemList });
    R.notifyView(HeroNav.showPowerUp);
  }
}
