import { BattleData } from '#app/data/BattleData';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { SoundUtils } from '#core/utils/SoundUtils';
import { type Callback, callBack, clock, Image, isWhole, Label, Node, Skeleton, timers, tweens } from '#engine';
import { SoundIds } from '#enums/sound';
import { BattleCurtain } from './BattleCurtain';

/** The curtain's clips: close, wait, open. */
const CLOSE = '1';
const WAIT = '2';
const OPEN = '3';
const SIZE = 1.44;
/** Below the middle. */
const TEXT_AT = 300;
const SOUND_DELAY_MS = 400;
/** A pause before opening, in which the battle draws its first frames. */
const OPENING_PAUSE_MS = 500;
/** The preview appears while the curtain closes, and fades into the field that it shows. */
const PREVIEW_DELAY_MS = 200;
const PREVIEW_APPEARS_MS = 200;
const PREVIEW_FADES_MS = 400;
/** Without pictures that are later than this, the preview appears as it is. The curtain stays closed for longer. */
const PICTURES_LIMIT_MS = 900;
const LOOK_MS = 50;

/** A curtain over the whole screen, behind which a battle is prepared. */
export class LoadResView extends Node {
  static loadView: LoadResView | null = null;

  isShow = false;
  private m_pShowHandler: Callback = null;
  private m_pHideCBHandle: Callback = null;
  private m_pIsCanHide = false;
  private m_pIsToHide = false;
  /** The next battle waits until the curtain has opened for this one. */
  private next: { handler: Callback } | null = null;
  private preview: BattleCurtain | null = null;
  /** Hides the screen behind until the curtain has closed: it may already show the battle's outcome. */
  private readonly m_pBg = this.addChild(new Image(PathMgr.getComMainPath('black')));
  private readonly m_pEff = this.addChild(new Skeleton(PathMgr.getDragonbone('ZaiRu')));
  private readonly m_pTipsBg = this.addChild(new Image(PathMgr.getUnRes('a__common/com_tips_bg.png')));
  private readonly m_pLoadTips = this.m_pTipsBg.addChild(new Label());

  constructor() {
    super();
    this.name = 'LoadResView';
    this.left = this.right = this.top = this.bottom = 0;
    // Nothing behind it can be tapped.
    this.mouseEnabled = true;
    this.visible = false;
    Object.assign(this.m_pBg, { slice: '4,4,4,4,1', left: 0, right: 0, top: 0, bottom: 0 });
    Object.assign(this.m_pEff, { centerX: 0, centerY: 0 }).setScale(SIZE);
    Object.assign(this.m_pTipsBg, { name: 'progress', centerX: 0, centerY: TEXT_AT });
    Object.assign(this.m_pLoadTips, { name: 'text', fontSize: 30, color: '#ffffff', centerX: 0, centerY: 0 });
    this.m_pEff.on('stopped', this, this.onStopped);
  }

  // --- For the whole game ------------------------------------------------------------------

  /**
   * The handler runs once the curtain is closed. If it is closed already, nothing is called; if it is opening, it
   * closes again afterwards.
   */
  static showLoad(handler: Callback = null): void {
    LoadResView.loadView ??= R.app.topLayer.addChild(new LoadResView());
    LoadResView.loadView.show(handler);
  }

  static updateProgress(percent: number): void {
    LoadResView.loadView?.write(percent);
  }

  /** The handler runs once the curtain has opened. */
  static hideLoad(handler: Callback = null): void {
    LoadResView.loadView?.hide(handler);
  }

  static clear(): void {
    LoadResView.loadView?.destroy();
    LoadResView.loadView = null;
  }

  // --- The curtain -------------------------------------------------------------------------

  private show(handler: Callback): void {
    if (this.m_pIsCanHide && this.m_pIsToHide) this.next ??= { handler };
    if (this.isShow) return;
    this.isShow = this.visible = true;
    this.m_pShowHandler = handler;
    this.m_pBg.visible = true;
    this.m_pTipsBg.visible = false;
    this.write(1);
    this.m_pEff.alpha = 1;
    this.m_pEff.play(CLOSE);
    this.preparePreview();
    timers.once(SOUND_DELAY_MS, SoundUtils, SoundUtils.play, [SoundIds.Sound_2000]);
  }

  /** Its pictures load while the curtain closes. */
  private preparePreview(): void {
    const battle = BattleData.doingBattle;
    if (!battle) return;
    const place = { left: 0, right: 0, top: 0, bottom: 0 };
    this.preview = this.addChildAt(Object.assign(new BattleCurtain(), place, { alpha: 0 }), 2);
    this.preview.setData(battle);
    timers.once(PREVIEW_DELAY_MS, this, this.showPreview, [clock.now + PICTURES_LIMIT_MS]);
  }

  private showPreview(latest: number): void {
    if (!this.preview) return;
    if (isWhole(this.preview) || clock.now >= latest) tweens.to(this.preview, { alpha: 1 }, PREVIEW_APPEARS_MS);
    else timers.once(LOOK_MS, this, this.showPreview, [latest]);
  }

  private write(percent: number): void {
    this.m_pLoadTips.text = `加载进度${Math.min(percent, 100)}%`;
  }

  private hide(handler: Callback): void {
    if (!this.isShow) return;
    this.m_pHideCBHandle = handler;
    this.m_pIsToHide = true;
    if (this.m_pIsCanHide) this.leave();
  }

  private leave(): void {
    this.m_pBg.visible = false;
    timers.once(OPENING_PAUSE_MS, this, this.open);
  }

  private open(): void {
    this.m_pTipsBg.visible = false;
    this.m_pEff.play(OPEN);
    if (!this.preview) return;
    this.m_pEff.alpha = 0;
    tweens.to(this.preview, { alpha: 0 }, PREVIEW_FADES_MS);
  }

  private onStopped(): void {
    if (this.m_pIsCanHide) this.finish();
    else this.onClosed();
  }

  private onClosed(): void {
    this.m_pTipsBg.visible = true;
    this.m_pIsCanHide = true;
    const done = this.m_pShowHandler;
    this.m_pShowHandler = null;
    callBack(done);
    if (this.m_pIsToHide) this.leave();
    else this.m_pEff.play(WAIT, true);
  }

  private finish(): void {
    const done = this.m_pHideCBHandle;
    this.m_pHideCBHandle = null;
    this.m_pIsCanHide = this.m_pIsToHide = false;
    this.isShow = this.visible = false;
    this.preview?.destroy();
    this.preview = null;
    const { next } = this;
    this.next = null;
    callBack(done);
    if (next) this.show(next.handler);
  }
}
