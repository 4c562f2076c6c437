import type { ItemIcon } from '#app/components/extend/ItemIcon';
import { MsgTips } from '#app/components/pop/MsgTips';
import { ShopCtrl } from '#app/controllers/ShopCtrl';
import { ItemData } from '#app/data/ItemData';
import { RoleData } from '#app/data/RoleData';
import { YuanZhengData } from '#app/data/YuanZhengData';
import { RedPointMgr } from '#app/manager/RedPointMgr';
import { ItemModel } from '#app/model/ItemModel';
import { YuanZhengModel } from '#app/model/YuanZhengModel';
import { closeMap } from '#app/utils/closeMap';
import { FuncUtils } from '#app/utils/FuncUtils';
import { GameConst } from '#client/GameConst';
import { AView } from '#core/base/AView';
import { GameRuleType } from '#core/config/GameRulesConfig';
import { L } from '#core/config/L';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { ATweenAction } from '#core/utils/ATweenAction';
import { PathMgr } from '#core/utils/PathMgr';
import { easing, type Image, type Node, tweens } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { CHEST_FLOORS, EXPEDITION_PROPS, FLOORS } from '#enums/expedition';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { Nodes } from '#generated/nodes';
import type { YuanZhengLevelView } from './YuanZhengLevelView';

export interface YuanZhengMainView extends Nodes<'yuanZheng/YuanZhengMain'> {}

/** The least distance from the middle of the choice to the lower edge of the stage. */
const CHOICE_TO_BAR = 595;
const TEXT_NONE_FALLEN = 1100037;
const BOB = { pixels: 30, ms: 300 };
/** Above what stands on an isle. */
const ARROW_GAP = 26;
const ZOOM = { from: 1.2, ms: 500 };

const picture = (name: string): string => PathMgr.getRes(`yuanZheng/${name}.png`);

/** The expedition's map: fifteen floors and five chests on a path, or the choice of the difficulty. */
export class YuanZhengMainView extends AView {
  override $viewName = 'YuanZhengMainView';
  private myVipLv = 0;

  private get myFinishFloor(): number {
    return YuanZhengData.data?.floor ?? 0;
  }
  private get levels(): readonly YuanZhengLevelView[] {
    return this.box_levels.children as YuanZhengLevelView[];
  }

  /** The guide points at these two. */
  get diffNode(): Node {
    return this.com_diff;
  }
  get canFightNode(): Node | null {
    return this.box_path.visible ? this.levels[0] : null;
  }

  /** The guide asks this. Undefined until the run's state has come. */
  hasDegree(): boolean | undefined {
    return this.box_path.visible || this.box_cover.visible ? this.box_path.visible : undefined;
  }

  protected override onCreate(): void {
    this.showBack();
    this.showCoins(EFuncType.YuanZheng);
    // Its buttons lie on the back button's bar.
    this.addChild(this.box_foot);
    this.keepBelowNotch(this.box_top);
    for (const [i, level] of this.levels.entries()) {
      level.setNum(i + 1);
      level.on('click', this, () => i === this.myFinishFloor && R.notifyView(EEvent.EYuanZhengFloor));
    }
    for (const [i, chest] of this.box_chests.children.entries())
      chest.on('click', this, () => R.notifyView(EEvent.EYuanZhengBoxReward, { floor: CHEST_FLOORS[i] }));
    for (const [type, button] of this.box_props.children.entries())
      button.on('click', this, () => R.notifyView(EEvent.EYuanZhengUseProp, { type }));
    this.btn_assist.on('click', this, () => R.notifyView(EEvent.YuanZhengHelp));
    this.btn_rebirth.on('click', this, this.onRebirth);
    this.btn_help.on('click', this, () => R.notifyView(EEvent.RulesView, GameRuleType.YuanZheng));
    this.btn_shop.on('click', this, () => ShopCtrl.OpenShop(EFuncType.YuanZheng_Shop));
    this.btn_shop.visible = FuncUtils.FuncBtnShow(EFuncType.YuanZheng_Shop);
    this.lbl_shop.text = L.getLan(FuncUtils.getFunc(EFuncType.YuanZheng_Shop)?.name ?? 0);
    ATweenAction.get(this.img_arrow).next(BOB.ms).orderToY(-BOB.pixels).next(BOB.ms).orderToY(0).play(0);
    this.myVipLv = RoleData.vipLv;
    YuanZhengModel.ExploreGetInfoReq();
  }

  /** The choice of the difficulty stands below the coins, as far as the bar of the back button leaves room. */
  override onResize(): void {
    this.com_diff.centerY = Math.min(GameConst.notch / 2 - 10, this.height / 2 - CHOICE_TO_BAR);
  }

  /** The number of rebirths depends on the VIP level. */
  override onRefresh(): void {
    if (this.box_cover.visible) this.com_diff.showCards();
    if (RoleData.vipLv <= this.myVipLv) return;
    this.myVipLv = RoleData.vipLv;
    YuanZhengModel.ExploreGetInfoReq();
  }

  protected override doDestroy(): void {
    RedPointMgr.updateRedPoint(EFuncType.YuanZheng);
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.onExploreGetInfoReqSucc]: () => this.showRun(),
      [EEvent.onExploreChooseDegreeReqSucc]: () => this.showRun(),
      [EEvent.onExploreGetBoxRewardReqSucc]: () => this.showChests(),
      [EEvent.onExploreUseItemReqSucc]: () => this.showProps(),
      [ItemModel.ItemChange]: () => this.showProps(),
    };
  }

  private showRun(): void {
    const degree = YuanZhengData.data?.degree ?? 0;
    const wasChoosing = this.box_cover.visible;
    this.box_cover.visible = !degree;
    for (const node of [this.box_path, this.btn_assist, this.btn_rebirth, this.btn_help]) node.visible = degree > 0;
    this.img_bg.src = PathMgr.getAImages(`bg/yuanZheng_bg${degree || 1}.jpg`);
    if (!degree) {
      if (!YuanZhengData.checkOpen(false)) {
        // The window has closed under the open map.
        MsgTips.tipsInfo('本次远征已结束');
        closeMap(this, 'yuanZheng');
      } else if (!wasChoosing) this.com_diff.show();
      return;
    }
    this.showChests();
    this.showPath();
    this.showProps();
    for (const node of [this.img_bg, this.box_path]) {
      tweens.clearAll(node);
      node.setScale(ZOOM.from);
      tweens.to(node, { scaleX: 1, scaleY: 1 }, ZOOM.ms, { ease: easing.quad.out });
    }
    YuanZhengModel.ExploreHelpAllReq_260009();
  }

  private showPath(): void {
    const { myFinishFloor, levels, box_arrow } = this;
    for (const [i, level] of levels.entries()) {
      level.setGray(i > myFinishFloor);
      level.setNext(i === myFinishFloor);
    }
    for (const [i, segment] of this.box_dots.children.entries())
      for (const dot of segment.children as Image[]) dot.src = picture(i < myFinishFloor ? 'dot_lit' : 'dot');
    const next = levels[myFinishFloor];
    box_arrow.visible = next !== undefined;
    if (next) box_arrow.moveTo(next.x + next.width / 2, next.y - ARROW_GAP);
    this.img_lastTip.visible = myFinishFloor === FLOORS - 1;
  }

  private showChests(): void {
    for (const [i, floor] of CHEST_FLOORS.entries()) {
      const [chest, red] = this.box_chests.children[i].children as Image[];
      const isReached = this.myFinishFloor >= floor;
      red.visible = isReached && (YuanZhengData.data?.rewardsFloor.includes(floor) ?? false);
      chest.gray = !isReached;
      chest.src = picture(`yuanZheng_box${isReached && !red.visible ? '_open' : ''}${floor === FLOORS ? '' : 2}`);
    }
  }

  private showProps(): void {
    for (const [i, id] of EXPEDITION_PROPS.entries()) {
      const icon = this.box_props.children[i].childAt(0) as ItemIcon;
      icon.setItem(RoleAttrEnum.Prop, id, ItemData.getItemNum(RoleAttrEnum.Prop, id));
    }
  }

  private onRebirth(): void {
    if (YuanZhengData.getFallenHeroes().length) R.notifyView(EEvent.YuanZhengRebirth);
    else MsgTips.tipsError2Tag(TEXT_NONE_FALLEN);
  }
}
