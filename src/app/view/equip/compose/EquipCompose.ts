import { MsgTips } from '#app/components/pop/MsgTips';
import { ItemData } from '#app/data/ItemData';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { EquipModel } from '#app/model/EquipModel';
import { AUtils } from '#app/utils/AUtils';
import { effectOn, playUntil } from '#app/view/equip/comp/effects';
import { AView } from '#core/base/AView';
import type { Reactions } from '#core/notifications';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { SoundUtils } from '#core/utils/SoundUtils';
import { type Node, subjects, timers, tweens } from '#engine';
import { TipsType } from '#enums/common';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { COMPOSE_CHAIN_BASE, EQUIP_PARTS } from '#enums/gear';
import { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { SoundIds } from '#enums/sound';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { oneKeyOf, type RecipeRow, recipeRows, timesFor } from './recipes';

export interface EquipCompose extends Nodes<'equip/EquipCompose'> {}

const TEXT_TOO_FEW_MATERIALS = 1060001;
const TEXT_NOTHING_TO_COMPOSE = 1060003;
const LOCK_MS = 2000;

/** The smithy: copies of one piece and gold make the next piece. */
export class EquipCompose extends AView<{ equipId?: number } | undefined> {
  override $viewName = 'EquipCompose';
  private rows: RecipeRow[] = [];
  /** From the compose tap until its success, or `LOCK_MS`. */
  private isLocked = false;

  private get part(): number {
    return this.list_tab.selectedIndex + 1;
  }
  private get recipe(): RecipeRow | undefined {
    return this.rows[this.list.selectedIndex];
  }
  private get price(): GItem {
    const { attr = RoleAttrEnum.Gold, id = 0, num = 0 } = this.recipe?.price ?? {};
    return { attr, id, num: num * this.com_count.value };
  }

  protected override onCreate(): void {
    this.showCoins(EFuncType.EquipCompose);
    this.list_tab.selectHandler = () => this.showPart(0);
    this.list.selectHandler = () => this.showRecipe();
    this.btn_compose.on('click', this, this.onCompose);
    this.btn_oneKey.on('click', this, this.onOneKey);
    this.btn_record.on('click', this, () => R.notifyView(EEvent.Equip_EquipComposeRecord));
    this.dimWhileWaiting(this.btn_compose, ProtoDef.onEquipCompose);
    this.whenDone(ProtoDef.onEquipCompose, isLost => isLost && this.onComposed());
    this.whenDone(ProtoDef.onECompoundOneKeyReq_1012012, () => this.onComposed());

    const wanted = this.viewInfo?.data?.equipId ?? 0;
    this.showTabs();
    this.list_tab.selectQuietly(wanted ? ItemData.getEquipPart(wanted) - 1 : 0);
    this.showPart(wanted);
    this.playEntrance();
  }

  protected override reactions(): Reactions {
    return { [EEvent.Equip_EquipComposeSucc]: () => this.onComposed() };
  }

  private playEntrance(): void {
    this.img_bg.setScale(1.2);
    tweens.to(this.img_bg, { scaleX: 1, scaleY: 1 }, 500);
    this.box_work.alpha = 0;
    tweens.to(this.box_work, { alpha: 1 }, 300, { delay: 200 });
  }

  /** Gold and pieces may have changed under another screen. While the material is the same, the chosen count stays. */
  override onRefresh(): void {
    const held = this.recipe?.masterialNum;
    this.showTabs();
    this.rows = recipeRows(this.part);
    this.list.update(this.rows);
    if (this.recipe?.masterialNum === held) this.showCount();
    else this.showRecipe();
  }

  private onComposed(): void {
    this.unlock();
    this.onRefresh();
    // The count has gone from the chosen one to all that is possible.
    subjects.set(this.btn_compose, this.rows, 'decision');
  }

  // --- What is shown -----------------------------------------------------------------------

  private showTabs(): void {
    this.list_tab.update(EQUIP_PARTS.map(part => ({ part, showRed: recipeRows(part).some(row => row.showRed) })));
  }

  /** Selects the recipe of that piece, else the first one. */
  private showPart(equipId: number): void {
    this.rows = recipeRows(this.part);
    const index = Math.max(
      0,
      this.rows.findIndex(row => row.equipId === equipId),
    );
    this.list.update(this.rows);
    this.list.selectQuietly(index);
    this.list.scrollTo(index);
    this.showRecipe();
  }

  private showRecipe(): void {
    const { recipe } = this;
    this.btn_oneKey.visible = !recipe?.isSpecial;
    this.btn_compose.gray = this.btn_oneKey.gray = !recipe;
    if (recipe) {
      this.icon_material.setItem(RoleAttrEnum.Equip, recipe.materialId, 0);
      this.icon_product.setItem(RoleAttrEnum.Equip, recipe.equipId, 0);
    } else for (const icon of [this.icon_material, this.icon_product]) icon.setEmpty();
    this.lbl_product.text = recipe ? ItemData.getItemName(RoleAttrEnum.Equip, recipe.equipId) : '';
    const most = recipe ? timesFor(recipe.masterialNum, recipe.costNum) : 0;
    this.com_count.init(most, most, () => this.showCount());
  }

  private showCount(): void {
    const { price, recipe } = this;
    this.img_gold.src = PathMgr.getIconJSON(price.attr, price.id);
    this.lbl_gold.text = AUtils.numberFormat(price.num);
    this.lbl_gold.color = MoneyMgr.checkMoneyJSON(price) ? '#ffffff' : '#ff0000';
    this.bar_material.show(recipe?.masterialNum ?? 0, (recipe?.costNum ?? 0) * Math.max(1, this.com_count.value));
  }

  // --- Composing ---------------------------------------------------------------------------

  private onCompose(): void {
    const { recipe } = this;
    if (!recipe || this.isLocked) return;
    const count = this.com_count.value;
    if (!count || !MoneyMgr.checkMoneyJSON(this.price)) {
      ports.guide.onActionImpossible();
      if (MoneyMgr.checkMoneyJSON(this.price, TipsType.TIPS)) MsgTips.tipsError2Tag(TEXT_TOO_FEW_MATERIALS);
      return;
    }
    this.isLocked = true;
    ports.guide.onActionBegun();
    timers.once(LOCK_MS, this, this.unlock);
    SoundUtils.play(SoundIds.Sound_1044);
    playUntil(effectOn(this.box_effect, 'HeCheng'), 'newAnimation', 'stopped', () => {
      if (!this.$isClosed) EquipModel.EquipCompoundReq(recipe.equipId, count);
    });
  }

  private unlock(): void {
    timers.clear(this, this.unlock);
    this.isLocked = false;
  }

  private onOneKey(): void {
    if (!this.recipe || this.isLocked) return;
    const preview = oneKeyOf(this.part);
    if (preview.arrEquip.length)
      R.notifyView(EEvent.Equip_EquipComposeOneKey, { ...preview, tid: COMPOSE_CHAIN_BASE + this.part });
    else MsgTips.tipsError2Tag(TEXT_NOTHING_TO_COMPOSE);
  }

  /** The guide points at this. */
  get compBtn(): Node {
    return this.btn_compose;
  }
}
