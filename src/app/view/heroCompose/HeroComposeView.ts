import { SShowModel } from '#app/components/model/SShowModel';
import { MsgTips } from '#app/components/pop/MsgTips';
import { getHeroIdByCardId, getHeroNameByHeroId, getModelByCardId } from '#app/data/hero/cards';
import { defendersFirst, getComposeHaveCardNum, getComposeTeamList, needsOf } from '#app/data/hero/materials';
import { checkComposeSortListRed } from '#app/data/hero/redPoints';
import { RewardShowData } from '#app/data/RewardShowData';
import { HeroModel } from '#app/model/HeroModel';
import { AView } from '#core/base/AView';
import { C } from '#core/config/C';
import { GameRuleType } from '#core/config/GameRulesConfig';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { easing, type Point, subjects, timers, tweens } from '#engine';
import { TypeSort } from '#enums/ComEnums';
import { CAMPS } from '#enums/camps';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { Nodes } from '#generated/nodes';
import { ComposeChoice } from './ComposeChoice';
import type { ComposeTarget } from './HCListItem';
import type { MaterialChange } from './HCSelectMaterials';
import type { HeroMaterialComp } from './HeroMaterialComp';

export interface HeroComposeView extends Nodes<'heroCompose/HeroCompose'> {}

const TEXT_TOO_FEW = 1070006;
/** Leaves room for the name between the head and the window's tabs. */
const ZOOM = 0.72;
const ENTRANCE_MS = 300;

/** Makes a card of the compose table out of owned heroes. The data's card, if any, is selected first. */
export class HeroComposeView extends AView<{ cardId?: number }> {
  override $viewName = 'HeroComposeView';

  private team: number = CAMPS[0];
  /** A window that was kept in the cache comes back with other data. */
  private shownData: unknown;
  private choice: ComposeChoice | null = null;
  private figure: SShowModel | null = null;
  /** A compose has succeeded, and its reward waits until the new hero's show closes. */
  private holdsReward = false;

  protected override reactions(): Reactions {
    return {
      [EEvent.Bag_ChangeType]: ({ funType, type }) => funType === EFuncType.FZ_HeCheng && this.showCamp(type),
      [EEvent.HCUpdateMaterial]: change => this.updateMaterials(change),
      [EEvent.HCSuccessViewSaveData]: () => {
        this.holdsReward = this.isLive;
      },
      [EEvent.RewCallRareHeroClose]: () => this.showHeldReward(),
    };
  }

  private get slots(): HeroMaterialComp[] {
    return [this.com_slot1, this.com_slot2, this.com_slot3, this.com_slot4];
  }
  private get wantedCard(): number {
    return this.viewInfo?.data?.cardId ?? 0;
  }

  protected override onCreate(): void {
    for (const [i, slot] of this.slots.entries()) {
      if (i > 0) slot.onSmallSize();
      slot.on('click', this, () => this.onCostClick(i));
    }
    this.list.selectHandler = index => this.updateHeroInfo(this.list.getItem<ComposeTarget>(index)?.cardId ?? 0);
    this.btn_compose.on('click', this, this.onCompose);
    this.btn_preview.on('click', this, this.onPreview);
    this.dimWhileWaiting(this.btn_compose, ProtoDef.onHeroCompose);
    this.whenDone(ProtoDef.onHeroCompose, () => this.onComposed());
    this.showWantedCamp();
    this.enter();
  }

  /** The tab host passes 1 when a popup above has closed. A hero taken out in the picker must then stay out. */
  override onRefresh(afterPopup?: unknown): void {
    this.tabView?.showCoins(EFuncType.FZ_HeCheng, GameRuleType.HeroCompose);
    this.choice?.dropGoneHeroes();
    this.updateList();
    this.showSlots();
    if (afterPopup) return;
    if (this.viewInfo?.data !== this.shownData) this.showWantedCamp();
    this.choice?.onMySelected();
    this.showSlots();
    // The window gets its place on the stage only after this call.
    timers.frameOnce(1, this, this.showFigure);
  }

  override onResizeAfter(): void {
    this.figure?.setPos(this.feetPoint, this.zoomOfFigure);
  }

  private enter(): void {
    this.entrance.play();
    for (const [i, node] of [...this.slots, this.btn_compose].entries()) {
      const delay = ENTRANCE_MS + 100 * (i % this.slots.length);
      node.zoom = 0;
      tweens.to(node, { zoom: 1 }, ENTRANCE_MS, { delay, ease: easing.bounce.out });
    }
  }

  // --- The list of cards -------------------------------------------------------------------

  private showWantedCamp(): void {
    this.shownData = this.viewInfo?.data;
    this.com_camps.init(TypeSort.Team, C.HeroComCfg[this.wantedCard]?.team ?? CAMPS[0], EFuncType.FZ_HeCheng);
  }

  private showCamp(team: number): void {
    this.team = team;
    const targets = this.updateList();
    const index = Math.max(
      0,
      targets.findIndex(({ cardId }) => cardId === this.wantedCard),
    );
    this.list.selectQuietly(index);
    this.list.scrollTo(index);
    this.updateHeroInfo(targets[index]?.cardId ?? 0);
  }

  private updateList(): ComposeTarget[] {
    const heroes = defendersFirst();
    const targets = getComposeTeamList(this.team)
      .map(({ cardId, star }) => {
        const need = needsOf(C.HeroComCfg[cardId]!).reduce((sum, { num }) => sum + num, 0);
        return { cardId, star, need, have: getComposeHaveCardNum(heroes, cardId) };
      })
      .sort((a, b) => a.star - b.star || a.cardId - b.cardId);
    this.list.update(targets);
    this.com_camps.showRed(Object.fromEntries(CAMPS.map(team => [team, Number(checkComposeSortListRed(team))])));
    return targets;
  }

  // --- The target --------------------------------------------------------------------------

  private updateHeroInfo(cardId: number): void {
    const recipe = C.HeroComCfg[cardId];
    if (!recipe) return;
    this.choice = new ComposeChoice(recipe);
    this.choice.onMySelected();
    subjects.set(this.btn_compose, this.choice, 'decision');
    const heroId = getHeroIdByCardId(cardId);
    const { needs } = this.choice;
    for (const [i, slot] of this.slots.entries()) {
      slot.visible = i < needs.length;
      if (slot.visible) slot.setInfo(needs[i], heroId);
    }
    this.com_name.setData(recipe.team, getHeroNameByHeroId(heroId));
    this.com_star.setData(recipe.star);
    this.showSlots();
    if (this.figure) this.showFigure();
  }

  private get feetPoint(): Point {
    return this.point_model.toStage(0, 0);
  }

  /** It shrinks with its name. */
  private get zoomOfFigure(): number {
    return ZOOM * this.box_belowTabs.scaleY;
  }

  private showFigure(): void {
    if (!this.choice) return;
    if (!this.figure) {
      this.figure = this.addScript(SShowModel);
      this.figure.init({ node: this.box_model, point: this.feetPoint, sceneKey: 'HeroComposeView' });
    }
    // The stage may have changed while another tab was open.
    this.onResizeAfter();
    this.figure.showModel(getModelByCardId(this.choice.recipe.cardId), this.zoomOfFigure);
  }

  private showSlots(): void {
    const { choice } = this;
    if (!choice) return;
    for (const [i, heroes] of choice.chosen.entries()) {
      this.slots[i].setNum(heroes.length);
      this.slots[i].showRed(choice.isRed(i));
    }
  }

  private onPreview(): void {
    if (this.choice) R.notifyView(EEvent.HeroPreviewWindowView, { cardId: this.choice.recipe.cardId });
  }

  private onCostClick(slot: number): void {
    const { choice } = this;
    if (!choice) return;
    R.notifyView(EEvent.HCSelectView, {
      useHero: [...choice.chosen[slot]],
      needNum: choice.needs[slot].num,
      heroMS: choice.getMaterials(slot),
      index: slot + 1,
      needCardJson: choice.needs[slot],
      cardId: choice.recipe.cardId,
    });
  }

  private updateMaterials({ id, selected, index }: MaterialChange): void {
    this.choice?.toggle(index - 1, id, selected);
    this.showSlots();
  }

  // --- Composing ---------------------------------------------------------------------------

  private onCompose(): void {
    const { choice } = this;
    if (!choice) return;
    if (!choice.isComplete) {
      MsgTips.tipsError2Tag(TEXT_TOO_FEW);
      return;
    }
    const [main, ...materials] = choice.chosen.flat();
    HeroModel.heroCompose(
      main.id,
      choice.recipe.cardId,
      materials.map(({ id }) => id),
    );
  }

  /** Whom the player has chosen for the next card meanwhile stays. */
  private onComposed(): void {
    this.updateList();
    const { choice } = this;
    choice?.dropGoneHeroes();
    if (choice?.chosen.some(heroes => heroes.length)) {
      choice.onMySelected();
      this.showSlots();
    } else this.updateHeroInfo(choice?.recipe.cardId ?? 0);
  }

  private showHeldReward(): void {
    if (this.holdsReward) RewardShowData.showHeroComposeRew();
    this.holdsReward = false;
  }
}
