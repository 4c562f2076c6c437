import { DungeonData } from '#app/data/DungeonData';
import { DungeonModel } from '#app/model/DungeonModel';
import { AView } from '#core/base/AView';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { settingList } from '#core/config/setting';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { TimeUtils } from '#core/utils/TimeUtils';
import { Skeleton } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { TempleSetting } from '#enums/temple';
import type { Nodes } from '#generated/nodes';
import type { TempleGoodsRecord } from './DungeonShopItem';
import type { DungeonShopTab } from './DungeonShopTab';
import { confirmPurchase } from './templeUi';

export interface DungeonShopView extends Nodes<'dungeon/DungeonShopView'> {}

const TEXT_TIME_LEFT = 1170037;
/** By merchant kind, from 1. */
const TAB_NAMES = ['普通', '稀有', '史诗'];
const PAGE_SIZE = 9;
const ROW_SIZE = 3;
const ROW_HEIGHT = 242;
const GOODS_BOTTOM = 112;
/** Of the panel's border, page dots and footnotes. */
const FRAME_HEIGHT = 154;

const goodsOfTab = (tab: number): TempleGoodsRecord[] =>
  DungeonData.getGoodsList()
    .filter(({ goodsId }) => C.TempleShopCfg[goodsId]?.type === tab + 1)
    .map(({ goodsId, goodsCode }) => ({ goodsId, goodsCode, goodsNum: 1, funcType: EFuncType.Dungeon }));

/** The goods that merchants have left in this cycle, by their kind. */
export class DungeonShopView extends AView {
  private tab = 0;
  private pageIndex = 0;
  /** By the player. */
  private isTabChosen = false;

  protected override reactions(): Reactions {
    return {
      [EEvent.DungeonShop_Update]: () => this.showGoods(),
      [EEvent.DungeonShopSucc_Update]: () => this.redraw(),
      [EEvent.ShopChangePage]: ({ page, selector }) => selector === this.com_page && this.showPage(page),
      [EEvent.ShopSelectGoods]: ({ goodsCode = 0 }) => {
        const goods = DungeonData.getGoods(goodsCode);
        if (goods) confirmPurchase(goods);
      },
    };
  }

  private get tabs(): DungeonShopTab[] {
    return [this.tab1, this.tab2, this.tab3];
  }

  protected override onCreate(): void {
    this.showBack();
    this.showCoins(EFuncType.Dungeon);
    this.box_keeper.addChild(new Skeleton(PathMgr.getDragonbone('TempleKeeper'))).play('1', true);
    this.com_welcome.show(settingList(TempleSetting.WelcomeLines));
    this.lbl_time.start(DungeonData.getEndTime(), {
      format: left => (left ? L.getLanFM(TEXT_TIME_LEFT, TimeUtils.format2(left, true)) : this.lbl_time.text),
    });
    for (const [i, tab] of this.tabs.entries())
      tab.on('click', this, () => {
        this.isTabChosen = true;
        this.selectTab(i);
      });
    this.showGoods();
    DungeonModel.ReqDungeonMerchant(false);
  }

  override toDestroy(): void {
    R.notifyView(EEvent.RedCheck, { key: DungeonData.shopRedKey, isAll: false });
  }

  /** Selects the first tab with goods, until the player chooses one. */
  private showGoods(): void {
    const first = TAB_NAMES.findIndex((_, i) => goodsOfTab(i).length);
    if (this.isTabChosen || first < 0 || first === this.tab) this.redraw();
    else this.selectTab(first);
  }

  private selectTab(tab: number): void {
    this.tab = tab;
    this.pageIndex = 0;
    this.redraw();
  }

  private redraw(): void {
    for (const [i, tab] of this.tabs.entries()) tab.show(TAB_NAMES[i], i === this.tab, goodsOfTab(i).length > 0);
    const pages = Math.ceil(goodsOfTab(this.tab).length / PAGE_SIZE);
    this.com_page.visible = pages > 1;
    if (pages > 1) this.com_page.setData(pages, this.pageIndex);
    else this.showPage(0);
  }

  private showPage(page: number): void {
    const goods = goodsOfTab(this.tab).slice(page * PAGE_SIZE, (page + 1) * PAGE_SIZE);
    this.pageIndex = page;
    const rows = Math.ceil(goods.length / ROW_SIZE);
    this.box_goods.height = FRAME_HEIGHT + Math.max(1, rows) * ROW_HEIGHT;
    this.box_stall.bottom = GOODS_BOTTOM + this.box_goods.height - 2;
    this.list.array = Array.from({ length: rows }, (_, row) => ({
      arrData: goods.slice(row * ROW_SIZE, (row + 1) * ROW_SIZE),
    }));
  }
}
