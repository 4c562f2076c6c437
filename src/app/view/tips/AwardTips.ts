import type { ItemEntry } from '#app/components/extend/ItemIcon';
import { ASkeleton } from '#app/components/model/ASkeleton';
import { L } from '#app/config/L';
import { ItemData } from '#app/data/ItemData';
import { RewardShowData } from '#app/data/RewardShowData';
import { TextUtils } from '#app/utils/TextUtils';
import type { RewardItem } from '#app/view/bag/comp/RewardItem';
import { GuideControll } from '#app/view/guide/GuideControll';
import { AView } from '#core/base/AView';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { SoundUtils } from '#core/utils/SoundUtils';
import { ViewMgr } from '#core/view/ViewMgr';
import { easing, timers, tweens } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import { GuideFinsType } from '#enums/guide';
import { EAwardTitileType, RewardType } from '#enums/RewardType';
import { SoundIds } from '#enums/sound';
import { SRotation } from '#script/SRotation';
import type { Nodes } from '../../../generated/nodes';

export interface AwardTips extends Nodes<'tips/AwardTips'> {}

interface Awards {
  titleType: EAwardTitileType;
  itemList: ItemEntry[];
  /** Stands in place of the picture for the title type `String`. */
  title?: string;
  type?: RewardType;
  sendRname?: string;
}

/** The words come first. */
const ITEMS_AFTER = 500;
const [CELL, ROOM, COLUMNS] = [121, 300, 4];
/** Above the items and below them. */
const [HEAD, FOOT, TIP] = [214, 150, 40];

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
const FINE = 5;

/** Shows what the player has got. */
export class AwardTips extends AView<Awards> {
  override $viewName = 'AwardTips';

  private get awards(): Awards {
    return this.viewInfo!.data!;
  }
  /** For the guide. */
  get sureBtn() {
    return this.btn_sure;
  }

  protected override onCreate(): void {
    this.showTitle();
    this.layOut();
    this.ani1.play();
    for (const node of [this.btn_sure, this.bgImg]) node.on('click', this, this.close);
    timers.once(ITEMS_AFTER, this, this.showItems);
  }

  private showTitle(): void {
    const { titleType, title = '' } = this.awards;
    this.lbl_string.visible = titleType === EAwardTitileType.String;
    this.lbl_string.text = title;
    if (titleType === EAwardTitileType.String) return;
    const words = new ASkeleton(PathMgr.getDragonbone('HuoDe'));
    for (const [i, letter] of [...(TITLES[titleType] ?? '')].entries())
      words.setPicture(String(i + 1), `pack/a__effects/gold_${letter}.png`);
    this.bonePos.addChild(words).play('1');
  }

  /** The window is as high as its items: it stays in the middle. */
  private layOut(): void {
    const { list } = this;
    const count = this.awards.itemList.length;
    const inRow = Math.min(count, COLUMNS);
    const rows = Math.ceil(count / COLUMNS);
    list.columns = Math.max(1, inRow);
    list.width = inRow * (CELL + list.gapX) - list.gapX;
    list.height = Math.min(ROOM, rows * (CELL + list.gapY) - list.gapY);
    this.showTip();
    this.height = HEAD + list.height + FOOT + (this.lbl_tips.visible ? TIP : 0);
  }

  private showTip(): void {
    const { type, sendRname } = this.awards;
    if (type === RewardType.AutoDecmpose) this.lbl_tips.text = L.getLan(1010019);
    else if (type === RewardType.ReceivePropReward && sendRname)
      this.lbl_tips.text = L.getLanFM(1806015, TextUtils.fromPlayer(sendRname));
    else return;
    this.lbl_tips.visible = true;
  }

  private showItems(): void {
    const { list, img_light, btn_sure } = this;
    list.array = this.awards.itemList;
    for (const [i, cell] of (list.cells as RewardItem[]).entries()) {
      cell.icon.zoom = 0;
      tweens.to(cell.icon, { zoom: 1 }, 240, { delay: i * 60, ease: easing.back.out });
    }
    img_light.visible = true;
    img_light.addScript(SRotation);
    btn_sure.visible = true;
    btn_sure.playInTw();
    SoundUtils.play(this.sound);
  }

  private get sound(): SoundIds {
    const { type, itemList } = this.awards;
    if (BOUGHT.has(type)) return SoundIds.Sound_2002;
    if (type === RewardType.ShopBuy) return SoundIds.Sound_2012;
    const isFine = itemList.some(({ attr, id }) => ItemData.getItemQuality(attr, id) >= FINE);
    return isFine ? SoundIds.Sound_1009 : SoundIds.Sound_2010;
  }

  private close(): void {
    ViewMgr.history(this);
    GuideControll.doFinishGuide(GuideFinsType.AwardTipsSure);
  }

  override toDestroy(): void {
    R.notifyView(EEvent.SignRefresh);
    R.notifyView(EEvent.AwardTips_Close, { type: this.awards.type ?? 0 });
    const totem = RewardShowData.advTotem;
    RewardShowData.advTotem = 0;
    if (totem) R.notifyView(EEvent.RewCallRareHero, { cardId: totem });
  }
}
