import { BattleStudio } from '#app/battle/play/BattleStudio';
import { ASkeleton } from '#app/components/model/ASkeleton';
import { BattleData } from '#app/data/BattleData';
import { takePrize } from '#app/data/reward/fightPrize';
import { TeamCopyData } from '#app/data/TeamCopyData';
import { ScreenShow, ShowPhase } from '#app/manager/ScreenShow';
import { AView } from '#core/base/AView';
import type { Reactions } from '#core/notifications';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { SoundUtils } from '#core/utils/SoundUtils';
import { isFull, modeOf } from '#core/view/modes';
import { ViewMgr } from '#core/view/ViewMgr';
import { easing, type Node, timers, tweens } from '#engine';
import { BattleType } from '#enums/battle';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { SoundIds } from '#enums/sound';
import type { Nodes } from '#generated/nodes';
import { HeroTujianPreview } from '../../hero/preview/HeroTujianPreview';
import { endsWon, lostHints } from './outcome';
import { showRankUp } from './rankUp';
import { addScriptFor } from './scripts/addScriptFor';
import type { SResultBase } from './scripts/SResultBase';
import { SResultDaily } from './scripts/SResultDaily';
import { addBackdrop, showDamage, showDefeat, showVictory } from './summary';

export interface BattleResult extends Nodes<'a__battle/BattleResult'> {}

const EMBLEM_ALONE_MS = 1000;
const LIGHT_GROWS_MS = 300;
const LIGHT_FROM = 0.3;

/** The result screen: outcome, rewards and follow-up buttons. Closing it ends the battle. */
export class BattleResult extends AView {
  override $viewName = 'BattleResult';
  override readonly purpose = 'dialog';
  readonly battle = BattleData.doingBattle;
  readonly isWin = this.battle !== null && endsWon(this.battle);
  private resultScript: SResultBase | null = null;

  // --- For the guide -----------------------------------------------------------------------

  get sureBtn(): Node {
    return this.btn_sure;
  }
  get heroUpBtn(): Node | null {
    return this.list_fail.cells[lostHints().findIndex(({ funId }) => funId === EFuncType.Hero)] ?? null;
  }

  // --- Opening -----------------------------------------------------------------------------

  protected override onCreate(): void {
    const { battle, isWin } = this;
    ScreenShow.enter('battleResult', ShowPhase.Revealing);
    // A late tap meant for the battle must not close the result.
    this.closesBeside = false;
    this.btn_info.on('click', this, this.onInfo);
    if (battle && !isWin) this.onLost(battle.fightTypeId);
    this.playEmblem(isWin ? 'ShengLi' : 'ShiBai');
    (isWin ? this.box_winBg : this.box_failBg).visible = true;
    (isWin ? this.ani_win : this.ani_fail).play();
    if (battle) {
      (isWin ? showVictory : showDefeat)(this, battle);
      showDamage(this, battle);
    }
    SoundUtils.play(isWin ? SoundIds.Sound_2007 : SoundIds.Sound_2008);
    timers.once(EMBLEM_ALONE_MS, this, this.showRest);
  }

  private onLost(fightType: number): void {
    if (fightType === BattleType.TEAM) TeamCopyData.autoFight = false;
  }

  private playEmblem(name: string): void {
    const emblem = new ASkeleton(PathMgr.getDragonbone(name));
    this.bonePos.addChild(emblem).play('1');
    if (!this.isWin) return;
    emblem.once('completed', this, () => {
      emblem.play('2', true);
      this.addLight();
    });
  }

  /** It grows out of the emblem. */
  private addLight(): void {
    const light = new ASkeleton(PathMgr.getDragonbone('ShengLiBGguang'));
    light.alpha = 0;
    light.setScale(LIGHT_FROM);
    this.bonePos.addChildAt(light, 0).play(0, true);
    const full = { alpha: 1, scaleX: 1, scaleY: 1 };
    tweens.to(light, full, LIGHT_GROWS_MS, { ease: easing.quad.out });
  }

  private showRest(): void {
    const { battle, isWin } = this;
    ScreenShow.enter('battleResult', ShowPhase.Revealed);
    this.closesBeside = true;
    for (const part of [this.btn_info, this.box_bottom, isWin ? this.box_win : this.list_fail]) part.visible = true;
    if (battle) this.useScript(addScriptFor(this, battle));
    addBackdrop(this, isWin);
    this.box_rest.visible = true;
    // The battle may close before this screen, and would show the prize again.
    if (isWin) takePrize();
  }

  private useScript(script: SResultBase): void {
    if (this.resultScript) this.removeScript(this.resultScript);
    this.resultScript = script;
    script.setCloseCB(this, this.close);
    script.begin();
    // The guide's words stand on this screen.
    if (ports.guide.isForceGuide) script.cancelAutoClose();
  }

  /** The next fight of a day may be the last one. */
  override onRefresh(): void {
    const { battle, resultScript } = this;
    if (battle && resultScript instanceof SResultDaily && battle.fightTypeId !== BattleType.DAILY_MING_COPY)
      this.useScript(addScriptFor(this, battle));
  }

  protected override reactions(): Reactions {
    return { [EEvent.AddNewView]: () => this.onNewView() };
  }

  /** Who goes on to another screen, as from a prize's card, has left the battle: the next one must not wait for it. */
  private onNewView(): void {
    const { view } = ViewMgr;
    // A look at a hero of the prize leads back here.
    if (!view || !isFull(modeOf(view)) || view instanceof HeroTujianPreview) return;
    // A late screen, which was asked for before the battle, must not hide how that ended.
    if (this.box_rest.visible) this.close();
    else ViewMgr.setViewTop(this);
  }

  private onInfo(): void {
    this.resultScript?.cancelAutoClose();
    if (this.battle) R.notifyView(EEvent.Battle_BattleResultInfo, this.battle);
  }

  // --- The end -----------------------------------------------------------------------------

  /** Whatever closes it, the battle behind it closes too, and another one may open at once. */
  protected override doDestroy(): void {
    const { battle, isWin } = this;
    const fightType = battle?.fightTypeId;
    ScreenShow.end('battleResult');
    R.notifyView(EEvent.BCloseResultInfo);
    // Once it stands here it has been taken, and the next battle's may have arrived.
    if (isWin && !this.box_rest.visible) takePrize();
    timers.clearAll(this);
    // It loads first, so the windows that wait for the end of the battle come after it.
    showRankUp(fightType);
    BattleStudio.closeAllView();
    if (isWin && fightType === BattleType.Main) R.notifyView(EEvent.HangUpPassTips);
  }
}
