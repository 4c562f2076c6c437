import { ItemCost } from '#app/components/extend/ItemCost';
import { askToConfirm } from '#app/components/pop/askToConfirm';
import { MsgTips } from '#app/components/pop/MsgTips';
import { ItemData } from '#app/data/ItemData';
import { MingModel } from '#app/model/MingModel';
import { effectOn, playUntil } from '#app/view/equip/comp/effects';
import { countIds } from '#app/view/ming/rules';
import { AView } from '#core/base/AView';
import { C } from '#core/config/C';
import { GameRuleType } from '#core/config/GameRulesConfig';
import { L } from '#core/config/L';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { SoundUtils } from '#core/utils/SoundUtils';
import { ViewMgr } from '#core/view/ViewMgr';
import { ButtonState } from '#enums/ComEnums';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { SoundIds } from '#enums/sound';
import type { ResolveData } from '#formats/messages/gear';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { autoChoice, recipeFor, sharedType, takeOut } from './choice';
import type { MingComposeItem } from './MingComposeItem';

export interface MingCompose extends Nodes<'mingCompose/MingCompose'> {}

const TEXT_NO_RATE = 2027005;
const TEXT_RATE = 2027006;
const TEXT_ONE_TYPE = 2027012;
const TEXT_RAISED = 2027013;
const TEXT_TOO_FEW = 2027015;
const TEXT_CHOOSE_FIRST = 2027016;

/** Two to five inscriptions of one quality may become one of the next quality. */
export class MingCompose extends AView {
  override $viewName = 'MingCompose';
  /** The chosen inscriptions, one id for each copy. */
  private sIds: number[] = [];

  private get recipe(): Cfg<'MingComCfg'> | undefined {
    return recipeFor(this.sIds);
  }

  protected override onCreate(): void {
    this.showCoins(EFuncType.MingCompose, GameRuleType.MingCompose);
    for (const slot of this.box_slots.children)
      slot.on('click', this, () => R.notifyView(EEvent.MingComposeSelView, this.sIds));
    this.box_result.on('click', this, this.onResult);
    this.btn_album.on('click', this, () => R.notifyView(EEvent.Bag_MingTujian));
    this.btn_addAll.on('click', this, this.onUpAll);
    this.btn_compose.on('click', this, this.onCompose);
    this.dimWhileWaiting(this.btn_compose, ProtoDef.MingCompose);
    this.whenOwnDone(ProtoDef.MingCompose, () => this.choose([]));
    this.updateSelData();
  }

  protected override reactions(): Reactions {
    return {
      // An inscription's card may lead to a second smithy, whose picker means only that one.
      [EEvent.MingComposeUpdate]: ids => ViewMgr.isLastOfKind(this) && this.choose(ids),
      [EEvent.Ming_1320050]: () => this.choose(takeOut(this.sIds).held),
    };
  }

  private choose(ids: number[]): void {
    this.sIds = ids;
    this.updateSelData();
  }

  private updateSelData(): void {
    const { recipe, sIds } = this;
    for (const [i, slot] of (this.box_slots.children as MingComposeItem[]).entries()) {
      if (sIds[i]) slot.setInfo({ attr: RoleAttrEnum.Ming, id: sIds[i], num: 1 });
      else slot.setEmpty();
    }
    this.lbl_rate.text = recipe ? L.getLanFM(TEXT_RATE, `${recipe.heroLv}%`) : L.getLan(TEXT_NO_RATE);
    this.btn_compose.currentState = recipe ? ButtonState.Yellow : ButtonState.Gray;
    if (recipe) this.icon_result.setItem(RoleAttrEnum.Prop, recipe.showItem, 0);
    else this.icon_result.setEmpty();
    this.icon_result.visible = recipe !== undefined;

    const costs = recipe?.cost ?? [];
    this.box_cost.visible = costs.length > 0;
    while (this.box_costItems.numChildren < costs.length) this.box_costItems.addChild(new ItemCost());
    for (const [i, item] of (this.box_costItems.children as ItemCost[]).entries()) {
      item.visible = i < costs.length;
      if (item.visible) item.setItemJSON(costs[i]);
    }
  }

  private onResult(): void {
    if (this.recipe) ItemData.showItemInfo(RoleAttrEnum.Prop, this.recipe.showItem);
    else MsgTips.tipsError2Tag(TEXT_CHOOSE_FIRST);
  }

  private onUpAll(): void {
    const ids = autoChoice();
    if (ids.length) this.choose(ids);
    else MsgTips.tipsError2Tag(TEXT_TOO_FEW);
  }

  private onCompose(): void {
    const { recipe, sIds } = this;
    if (!recipe) return;
    const isRaised = sIds.some(id => C.MingCfg[id]!.lv > 1);
    // Some may leave the bag meanwhile. What is left would be another recipe, which may fail.
    const compose = () => this.compose(recipe.id, countIds(sIds));
    const checkLevels = () => (isRaised ? askToConfirm(TEXT_RAISED, compose) : compose());
    if (sharedType(sIds)) askToConfirm(TEXT_ONE_TYPE, checkLevels);
    else checkLevels();
  }

  private compose(recipeId: number, materials: readonly ResolveData[]): void {
    this.box_block.visible = true;
    SoundUtils.play(SoundIds.Sound_1056);
    playUntil(effectOn(this.box_effect, 'mingCompose'), '1', 'label compose', () => {
      if (this.$isClosed) return;
      this.box_block.visible = false;
      MingModel.mingCompose(recipeId, materials);
    });
  }
}
