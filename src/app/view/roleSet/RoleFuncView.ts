import { RoleSetData } from '#app/data/RoleSetData';
import { LoginMgr } from '#app/manager/LoginMgr';
import { ChatModel } from '#app/model/ChatModel';
import { FuncUtils } from '#app/utils/FuncUtils';
import { SDKUtils } from '#client/native/SDKUtils';
import { L } from '#core/config/L';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { SoundUtils } from '#core/utils/SoundUtils';
import { ViewInfo } from '#core/view/ViewInfo';
import { ViewMgr } from '#core/view/ViewMgr';
import { ButtonState } from '#enums/ComEnums';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum } from '#enums/view';
import type { Nodes } from '#generated/nodes';
import { RolePage } from './RolePage';

export interface RoleFuncView extends Nodes<'roleSet/RoleFuncView'> {}

const TEXT_SOUND = 1880027;
const TEXT_OTHERS = 1880049;
const TEXT_IGNORE_MENTIONS = 1880050;
const TEXT_LOG_OUT = 1880030;

/** The settings switches, and the logout buttons. */
export class RoleFuncView extends RolePage {
  override $viewName = 'RoleFuncView';

  protected override onCreate(): void {
    this.com_sounds.setTextCon(L.getLan(TEXT_SOUND), 28);
    this.com_others.setTextCon(L.getLan(TEXT_OTHERS), 28);
    this.btn_music.on('click', this, this.onMusic);
    this.btn_sound.on('click', this, this.onSound);
    this.showSwitches();

    this.box_at.visible = FuncUtils.FuncOpen(EFuncType.CanAt);
    this.check_at.text = L.getLan(TEXT_IGNORE_MENTIONS);
    this.check_at.followSwitch(ProtoDef.onChatUpRemind, () => RoleSetData.canAt);
    this.check_at.setCheckCallback(this, () => ChatModel.setChatAtRemind(this.check_at.check));

    this.btn_credits.on('click', this, this.onCredits);
    this.btn_moreGames.visible = SDKUtils.hasPlatformFun('jumpToMiniProgram');
    this.btn_moreGames.on('click', this, () => R.notifyView(EEvent.OpenMoreGameView));
    this.btn_logout.text = L.getLan(TEXT_LOG_OUT);
    this.btn_logout.currentState = ButtonState.Blue;
    this.btn_logout.on('click', this, this.onLogout);
  }

  private onMusic(): void {
    RoleSetData.closeMusic = !RoleSetData.closeMusic;
    SoundUtils.musicSwitch = !RoleSetData.closeMusic;
    this.showSwitches();
  }

  private onSound(): void {
    SoundUtils.soundSwitch = !SoundUtils.soundSwitch;
    RoleSetData.closeSound = !SoundUtils.soundSwitch;
    this.showSwitches();
  }

  private showSwitches(): void {
    const { closeMusic } = RoleSetData;
    // A memory warning silences the effects without changing the setting.
    const closeSound = !SoundUtils.soundSwitch;
    this.on_music.visible = !closeMusic;
    this.on_sound.visible = !closeSound;
    this.img_music.src = PathMgr.getComUiPath(closeMusic ? 'com_musicOff' : 'com_musicOn');
    this.img_sound.src = PathMgr.getComUiPath(closeSound ? 'com_soundOff' : 'com_soundOn');
  }

  private onCredits(): void {
    ViewMgr.popView(new ViewInfo(PathMgr.getAppSkin(SkinEnum.RoleCreditsView), undefined, PopEnum.Tips));
  }

  private onLogout(): void {
    SDKUtils.switchServer();
    LoginMgr.doLogoutGame();
  }
}
