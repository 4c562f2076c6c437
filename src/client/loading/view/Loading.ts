import { DESIGN, timers, tweens } from '#engine';
import type { LoginReply, NoticeReply } from '#formats/platform';
import { FEET, NOTICE_Y, START } from '#formats/startPicture';
import type { Nodes } from '#generated/nodes';
import { GameConst } from '../../GameConst';
import { LoadCtrl } from '../../LoadCtrl';
import { DotPlatformUtils, ELoginDotType } from '../../net/DotPlatformUtils';
import { PlatformUtils } from '../../net/PlatformUtils';
import { ResMgr } from '../../ResMgr';
import { TipsConfig } from '../../TipsConfig';
import { _ATools } from '../../tools/_ATools';
import { _PathMgr } from '../../tools/_PathMgr';
import { ALocalData } from '../../tools/ALocalData';
import { TUtils } from '../../tools/TUtils';
import { Dot, dotPicture, isBarred, stateOf } from '../servers';
import { BaseView } from './BaseView';
import { DealView } from './DealView';
import { MaintainTips } from './MaintainTips';
import { NoticeList } from './NoticeList';
import type { Overlay } from './Overlay';
import { ServerList } from './ServerList';
import { TipsView } from './TipsView';

export interface Loading extends Nodes<'a__client/Loading'> {}

const OWN_PICTURE = 'a_launch/loading_bg.jpg';
/** How long the picture shows before the status line appears. */
const STATUS_DELAY_MS = 1000;
/** How long a host may take for its login before the player can ask for it again. */
const HOST_LOGIN_MS = 4000;
/** From the picture's middle to the feet of the lowest traveller. */
const TO_FEET = Math.max(...FEET.map(({ y }) => y)) - START.height / 2;
/** From the controls below the travellers to the bottom edge. The highest are those for an account. */
const CONTROLS = { server: 376, account: 436 };

/** The first screen. Its server face has the server choice and the start button, its loading face the progress bar. */
export class Loading extends BaseView {
  /** The notice board opens by itself once for the life of the page. */
  static isShowNotice = false;

  private reply: LoginReply | null = null;
  private readonly overlays = new Map<new () => Overlay, Overlay>();
  private barStep = 0;
  private barWidth = 0;

  override onCreate(): void {
    this.fillStage();
    this.onResize();
    this.node_server.visible = this.node_loading.visible = this.box_account.visible = false;
    this.img_server.alpha = 0.7;
    this.lbl_version.text = `V${GameConst.Packaged_Version}`;
    this.btn_sure.on('click', this, this.onLogin);
    this.img_notice.on('click', this, this.showNotice);
    this.img_server.on('click', this, this.onSelServer);
    this.box_deal.visible = GameConst.DealContent !== '';
    this.img_deal.on('click', this, this.onDeal);
    this.lab_deal.on('click', this, this.showDeal);
    this.fillPublication();
    this.barWidth = this.img_bar.width;
    this.setPlatformUI();
    this.appear();
    this.setProgressBar(0, 100);
    if (this.reply) this.showServer(this.reply);
    else timers.once(STATUS_DELAY_MS, this, this.showWaiting);
  }

  /** Shows the waiting state, before either face is ready. */
  private showWaiting(): void {
    this.lbl_wait.text = '正在连接服务器…';
    this.lbl_wait.visible = true;
    if (LoadCtrl.isLoggedInByHost) timers.once(HOST_LOGIN_MS, this, this.offerHostLogin);
  }
  private stopWaiting(): void {
    timers.clear(this, this.showWaiting);
    timers.clear(this, this.offerHostLogin);
    this.img_bg.off('click', this, this.askHostAgain);
    this.lbl_wait.visible = false;
  }

  private offerHostLogin(): void {
    // The account is known: the platform's login has its own time limit.
    if (GameConst.uId !== undefined) return;
    this.lbl_wait.text = '点击屏幕登录';
    this.img_bg.once('click', this, this.askHostAgain);
  }
  private askHostAgain(): void {
    this.showWaiting();
    if (GameConst.uId === undefined) LoadCtrl.askHostAgain();
  }

  private fillPublication(): void {
    this.lbl_isbn.text = GameConst.ISBN;
    this.lbl_tecAndNum.text = GameConst.TecAndNum;
    this.lbl_publisher.text = GameConst.Publisher;
    this.lbl_gameWord.text = GameConst.GameWord;
    this.lbl_copyright.text = GameConst.Copyright;
    this.lbl_age.text = GameConst.AgeTips;
  }

  /** A build may have its own logo and background. */
  private setPlatformUI(): void {
    const { logoImg, loadBgPath, loadBgImg } = GameConst;
    const own = (name: string) => _PathMgr.getUnRes(`a__launch/${name}`);
    this.img_logo.src = logoImg ? own(`platform_logo/${logoImg}.png`) : 'a_launch/ld_logo.png';
    const named = loadBgImg ? own(`platform_loadBg/${loadBgImg}.jpg`) : OWN_PICTURE;
    this.img_bg.src = loadBgPath || named;
    this.box_travellers.visible = this.img_bg.src === OWN_PICTURE;
    this.breathe.play();
  }

  /** Keeps the screen hidden until its background is loaded. */
  private appear(): void {
    if (this.img_bg.isLoaded) return;
    this.alpha = 0;
    this.img_bg.once('loaded', this, () => {
      ResMgr.onScreen?.();
      tweens.to(this, { alpha: 1 }, 300);
    });
  }

  onResize(): void {
    if (!this._created) return;
    const height = GameConst.sizeRatio * DESIGN.width;
    const controls = GameConst.isShowAccount ? CONTROLS.account : CONTROLS.server;
    const rise = Math.min(0, height / 2 - controls - TO_FEET);
    this.img_bg.centerY = rise;
    this.img_notice.centerY = NOTICE_Y + rise;
    const isHosted = GameConst.isClient(GameConst.ClientEnum.Wx);
    this.img_logo.y = GameConst.isIphoneX ? (isHosted ? GameConst.notch : 100) : 40;
  }

  // --- The server face ---------------------------------------------------------------------

  showServer(reply: LoginReply): void {
    this.reply = reply;
    if (!this._created) return;
    if (GameConst.IsNewAccount) DotPlatformUtils.loginDot(ELoginDotType.Dot1100);
    this.stopWaiting();
    this.stopLoading();
    this.fillAccount();
    PlatformUtils.getNoticeList(2, this.onNoticeInfo, this);
    this.node_loading.visible = false;
    this.node_server.visible = this.img_notice.visible = true;
    this.lbl_server.text = reply.server.name;
    this.img_point.src = dotPicture(stateOf(reply.server).dot);
  }

  private fillAccount(): void {
    this.edit_account.text = ALocalData.getOpenId();
    this.box_account.visible = GameConst.isShowAccount;
  }

  /** The first login failed, so no server is known yet. Where accounts can be typed, the player may try another. */
  showAccount(): void {
    if (!this._created || this.reply || !GameConst.isShowAccount) return;
    this.stopWaiting();
    this.fillAccount();
    this.node_server.visible = true;
    this.lbl_server.text = '尚未登录';
    this.img_point.src = dotPicture(Dot.Grey);
  }

  private onNoticeInfo(reply: NoticeReply): void {
    // The player may have gone on to the loading face.
    if (this.destroyed || !this.node_server.visible) return;
    if (Loading.isShowNotice || GameConst.IsNewAccount || GameConst.IsTrial) return;
    if (Number(reply.code) !== 200 || !reply.data?.data) return;
    Loading.isShowNotice = true;
    this.showNotice();
  }

  /** The account box is a test login: typing another name switches the account. */
  private takeAccount(): void {
    const typed = this.edit_account.text.trim();
    if (!GameConst.isShowAccount || !typed || typed === ALocalData.getOpenId()) return;
    LoadCtrl.isChangeUser = true;
    ALocalData.setOpenId(typed);
  }

  private onSelServer(): void {
    this.takeAccount();
    LoadCtrl.isLoginClick = false;
    this.open(ServerList);
  }

  private onDeal(): void {
    this.img_gou.visible = !this.img_gou.visible;
    ALocalData.setIsDeal(this.img_gou.visible ? 1 : 0);
  }

  /** The player presses start. */
  onLogin(): void {
    if (!this._created) return;
    this.takeAccount();
    if (GameConst.DealContent && !this.img_gou.visible) {
      LoadCtrl.showTips('请同意用户协议');
      return;
    }
    LoadCtrl.isLoginClick = true;
    // Only a new login shows whether the maintenance is over.
    if (!this.reply || isBarred(this.reply.server)) LoadCtrl.sendLogin();
    else LoadCtrl.loginServer(this.reply.server);
  }

  // --- The loading face --------------------------------------------------------------------

  doLoading(): void {
    this.stopWaiting();
    this.node_server.visible = this.box_account.visible = this.img_notice.visible = false;
    this.node_loading.visible = true;
    this.startLoading();
  }

  startLoading(): void {
    this.stopLoading();
    this.barStep = 0;
    timers.loop(20, this, this.onBarStep);
    _ATools.loop(2500, this, this.onTipStep);
  }

  stopLoading(): void {
    timers.clear(this, this.onBarStep);
    timers.clear(this, this.onTipStep);
  }

  /** The bar is an activity indicator; the percentage shows the real progress. */
  private onBarStep(): void {
    this.barStep = this.barStep >= 99 ? 1 : this.barStep + 1;
    this.setProgressBar(this.barStep, 100);
  }

  private onTipStep(): void {
    this.lbl_tips.text = TipsConfig.Tips[TUtils.random(1, TipsConfig.Tips.length - 1)];
  }

  setProgress(percent: number, text: string): void {
    this.lbl_progress.text = `${percent}%`;
    this.lbl_bar_tips.text = text;
  }

  setProgressBar(value: number, total: number): void {
    this.img_bar.width = Math.max(0, (this.barWidth * value) / total);
  }

  // --- Windows over it ---------------------------------------------------------------------

  showTips(text: string, target: unknown = null, callback?: (() => void) | null, maskClose = true): void {
    const tips = this.open(TipsView);
    tips.setClickCB(target, callback);
    tips.showTips(text, maskClose);
  }

  /** The kind of maintenance changes nothing that is shown. */
  showMaintain(text: string, _isUpdate?: unknown): void {
    const notice = this.open(MaintainTips);
    notice.setClickCB(this, this.showNotice);
    notice.showTips(text);
  }

  showNotice(): void {
    this.open(NoticeList);
  }

  showDeal(): void {
    this.open(DealView);
  }

  private open<T extends Overlay>(type: new () => T): T {
    const made = this.overlays.get(type) as T | undefined;
    const overlay = made ?? new type();
    this.overlays.set(type, overlay);
    overlay.doOpen();
    return overlay;
  }

  protected override onDestroy(): void {
    for (const overlay of this.overlays.values()) overlay.destroy();
  }
}
