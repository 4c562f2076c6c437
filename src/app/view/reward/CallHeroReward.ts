import { HeroData } from '#app/data/HeroData';
import type { Award } from '#app/data/reward/record';
import type { Reactions } from '#core/notifications';
import { ports } from '#core/ports';
import { SoundUtils } from '#core/utils/SoundUtils';
import { ViewMgr } from '#core/view/ViewMgr';
import type { Point } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import { SoundIds } from '#enums/sound';
import { CallHeroAni } from './draws/CallHeroAni';
import { DrawResult } from './draws/DrawResult';
import { endCalling } from './draws/endCalling';
import { HeroCard } from './draws/HeroCard';

const row = (y: number, ...xs: number[]): Point[] => xs.map(x => ({ x, y }));
const PLACES = [...row(87, 161, 330, 499), ...row(272, 67, 236, 405, 574), ...row(457, 161, 330, 499)];

/** The result of a summon, as cards. */
export class CallHeroReward extends DrawResult {
  override $viewName = 'CallHeroReward';

  private cardAni: CallHeroAni | null = null;
  private isRecall = false;

  protected override onCreate(): void {
    HeroData.isCalling = true;
    super.onCreate();
  }

  protected reveal(awards: Award[]): void {
    const box = this.m_pRewBox;
    const places = awards.length === 1 ? [{ x: box.width / 2, y: box.height / 2 }] : PLACES;
    const cards = awards
      .slice(0, places.length)
      .map(({ item, content }, i) => new HeroCard(item.id, this.script.getShowEff(content), places[i]));
    if (cards.length > 1) SoundUtils.play(SoundIds.Sound_3006);
    this.cardAni = box.addScript(CallHeroAni);
    this.cardAni.showAni(cards);
  }

  protected override reactions(): Reactions {
    return { ...super.reactions(), [EEvent.RewCallRareHeroClose]: () => this.cardAni?.continueAni() };
  }

  protected override onAgain(count: number): void {
    if (ports.guide.isForceGuide) return;
    // After a very late reply the summon screen may be closed, and no draw follows.
    this.isRecall = ViewMgr.isHaveView('MatrixView');
    super.onAgain(count);
  }

  protected override doDestroy(): void {
    super.doDestroy();
    if (!this.isRecall) endCalling();
  }
}
