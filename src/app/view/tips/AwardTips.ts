import type { ItemEntry } from '#app/components/extend/ItemIcon';
import { ItemData } from '#app/data/ItemData';
import { RewardShowData } from '#app/data/RewardShowData';
import { TextUtils } from '#app/utils/TextUtils';
import { AwardItem } from '#app/view/reward/AwardItem';
import { RewardWindow } from '#app/view/reward/RewardWindow';
import { L } from '#core/config/L';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { EAwardTitileType, RewardType } from '#enums/RewardType';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { SoundIds } from '#enums/sound';
import type { Nodes } from '#generated/nodes';

export interface AwardTips extends Nodes<'tips/AwardTips'> {}

const TEXT_HEROES_RESOLVED = 1010019;
const TEXT_GIFT_FROM = 1806015;

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.AwardTips_Close]: { type: number };
  }
}

interface Awards {
  titleType: EAwardTitileType;
  itemList: ItemEntry[];
  /** Stands in place of the picture for the title type `String`. */
  title?: string;
  type?: RewardType;
  sendRname?: string;
}

const TITLES: Partial<Record<EAwardTitileType, string>> = {
  [EAwardTitileType.Compose]: '合成成功',
  [EAwardTitileType.Sweep]: '扫荡完成',
};

const BOUGHT: ReadonlySet<RewardType | undefined> = new Set([
  RewardType.RECHARGE,
  RewardType.RECHARGE_FIRST,
  RewardType.MOONCARD,
  RewardType.WEEKGIFT,
]);
const FINE_QUALITY = 5;

/** The general reward window. */
export class AwardTips extends RewardWindow<Awards> {
  override $viewName = 'AwardTips';
  protected override readonly cellHeight = AwardItem.height;

  private get awards(): Awards {
    return this.data;
  }

  protected override onCreate(): void {
    const { titleType, title = '', type, sendRname } = this.awards;
    if (titleType === EAwardTitileType.String) this.showText(title);
    else if (type === RewardType.MingCompose) this.showComposeTitle();
    else this.showTitle(TITLES[titleType]);
    if (type === RewardType.AutoDecmpose) this.showTip(L.getLan(TEXT_HEROES_RESOLVED));
    else if (type === RewardType.ReceivePropReward && sendRname)
      this.showTip(L.getLanFM(TEXT_GIFT_FROM, TextUtils.fromPlayer(sendRname)));
    super.onCreate();
  }

  private showComposeTitle(): void {
    if (this.isFailure) this.showText('合成失败');
    else this.showTitle(TITLES[EAwardTitileType.Compose]);
    // No light behind what a failure leaves.
    if (this.isFailure) this.img_light.alpha = 0;
  }

  /** An inscription compose that gave no inscription. */
  private get isFailure(): boolean {
    return !this.items.some(({ attr }) => attr === RoleAttrEnum.Ming);
  }

  protected override get items(): ItemEntry[] {
    return this.awards.itemList;
  }

  protected override get sound(): SoundIds {
    const { type } = this.awards;
    if (BOUGHT.has(type)) return SoundIds.Sound_2002;
    if (type === RewardType.ShopBuy) return SoundIds.Sound_2012;
    const isFine = this.items.some(({ attr, id }) => ItemData.getItemQuality(attr, id) >= FINE_QUALITY);
    return isFine ? SoundIds.Sound_1009 : SoundIds.Sound_2010;
  }

  override toDestroy(): void {
    R.notifyView(EEvent.SignRefresh);
    R.notifyView(EEvent.AwardTips_Close, { type: this.awards.type ?? 0 });
    const totem = RewardShowData.advTotem;
    RewardShowData.advTotem = 0;
    if (totem) R.notifyView(EEvent.RewCallRareHero, { cardId: totem });
  }
}
