import { Base3dModel } from '#app/components/model/Base3dModel';
import { Model3D } from '#app/components/model/Model3D';
import { getModelByCardId } from '#app/data/hero/cards';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { SoundUtils } from '#core/utils/SoundUtils';
import { Script, timers } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import { SoundIds } from '#enums/sound';
import { RARE_LIGHT, RARE_PLATFORM } from '../CallRareHeroShow';
import type { HeroCard } from './HeroCard';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.RewViewBtnShow]: boolean;
  }
}

const DEAL_FRAMES = 5;
const TURN_FRAMES = 8;
/** How long the cards wait for their pictures, and a rare hero's show for its model. */
const LOAD_TIMEOUT_MS = 3000;

/** Deals the cards of a summon, then turns them one by one. A lucky card stops the chain for its hero's show. */
export class CallHeroAni extends Script {
  private cards: readonly HeroCard[] = [];
  private turnedCount = 0;
  private finishedCount = 0;
  /** The lucky cards' models, loaded ahead. The show takes each over. */
  private readonly models = new Map<HeroCard, Model3D>();
  private effects: Base3dModel[] = [];
  /** The lucky card whose show waits for its model and effects. */
  private waitingCard: HeroCard | null = null;
  private isShowOpen = false;
  private isDealt = false;

  showAni(cards: readonly HeroCard[]): void {
    this.cards = cards;
    this.loadRareResources();
    timers.once(LOAD_TIMEOUT_MS, this, this.deal);
    const onLoaded = afterAll(cards.length, () => this.deal());
    for (const card of cards) this.owner.addChild(card).loadFace(onLoaded);
  }

  /** A rare hero's show has closed. */
  continueAni(): void {
    if (!this.isShowOpen) return;
    this.isShowOpen = false;
    const isOver = this.turnedCount === this.cards.length;
    R.app.setLayerInput(isOver);
    if (!isOver) this.changeToTurn();
  }

  override onDestroy(): void {
    timers.clearAll(this);
    for (const holder of [...this.models.values(), ...this.effects]) holder.recoverToPool();
  }

  private loadRareResources(): void {
    for (const card of this.cards.filter(({ isLucky }) => isLucky)) {
      const model = Model3D.createPool(true);
      this.models.set(card, model);
      model.load(getModelByCardId(card.cardId), this, this.tryRareShow);
    }
    if (!this.models.size) return;
    this.effects = [RARE_LIGHT, RARE_PLATFORM].map(name =>
      Base3dModel.createByPool(PathMgr.get3DBattleEff(name), this, this.tryRareShow),
    );
  }

  private deal(): void {
    if (this.isDealt) return;
    this.isDealt = true;
    const onDealt = afterAll(this.cards.length, () => this.changeToTurn());
    const dealFrom = (index: number) => {
      this.cards[index].deal(onDealt);
      if (index + 1 < this.cards.length) timers.frameOnce(DEAL_FRAMES, this, () => dealFrom(index + 1));
    };
    dealFrom(0);
  }

  private changeToTurn(): void {
    if (this.turnedCount % 2 === 0) SoundUtils.play(SoundIds.Sound_3007);
    const card = this.cards[this.turnedCount++];
    const present = () => {
      this.waitingCard = card;
      timers.once(LOAD_TIMEOUT_MS, this, this.showRare);
      this.tryRareShow();
    };
    card.turn(present, () => {
      if (++this.finishedCount === this.cards.length) R.notifyView(EEvent.RewViewBtnShow, true);
    });
    if (!card.isLucky && this.turnedCount < this.cards.length) timers.frameOnce(TURN_FRAMES, this, this.changeToTurn);
  }

  private tryRareShow(): void {
    const model = this.waitingCard && this.models.get(this.waitingCard);
    if (model?.sprite && this.effects.every(effect => effect.sprite)) this.showRare();
  }

  /** The show waits itself for what is still missing, and can be closed meanwhile. */
  private showRare(): void {
    timers.clear(this, this.showRare);
    const card = this.waitingCard!;
    const model = this.models.get(card);
    const isLoaded = Boolean(model?.sprite);
    if (isLoaded) this.models.delete(card);
    this.waitingCard = null;
    this.isShowOpen = true;
    R.notifyView(EEvent.RewCallRareHero, { cardId: card.cardId, model: isLoaded ? model : undefined });
  }
}

/** Returns a callback that runs `done` at its `count`th call. */
function afterAll(count: number, done: () => void): () => void {
  let left = count;
  return () => {
    if (--left === 0) done();
  };
}
