import { GuildData } from '#app/data/GuildData';
import { GuildModel } from '#app/model/GuildModel';
import { C } from '#core/config/C';
import { setting } from '#core/config/setting';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { GuildSetting } from '#enums/guild';
import type { Nodes } from '#generated/nodes';
import { ensure } from '../checks';
import { GuildView } from '../GuildView';

export interface GuildSettingView extends Nodes<'guild/hall/GuildSettingView'> {}

const TEXT_NOT_A_NUMBER = 5000241;
const TEXT_JOIN_LEVEL_TOO_LOW = 5000242;
const TEXT_TOO_HIGH = 5000250;
const TEXT_TICK_FIRST = 5000285;
const TEXT_AUTO_LEVEL_TOO_LOW = 5000286;

const FIRST_FLAG = 1;

/** The typed level, or 0 for an empty field and for a wrong one, which also shows why. */
function readLevel(text: string, highest: number, tooLowText: number): number {
  const level = Number(text);
  const isValid =
    text !== '' &&
    ensure(Number.isInteger(level), TEXT_NOT_A_NUMBER) &&
    ensure(level > 0, tooLowText) &&
    ensure(level <= highest, TEXT_TOO_HIGH, highest);
  return isValid ? level : 0;
}

/** Join level, automatic admission and flag, and the way to the rename popup. */
export class GuildSettingView extends GuildView {
  /** The flag that was picked and is not yet sent, or 0. */
  private pickedFlag = 0;
  private hasTickedAuto = false;

  protected override onCreate(): void {
    const { input_autoLevel } = this;
    this.check_auto.text = '';
    this.check_auto.setCheckCallback(this, () => {
      this.hasTickedAuto = true;
    });
    this.input_joinLevel.on('input', this, this.readJoinLevel);
    input_autoLevel.on('focus', this, this.checkTicked);
    input_autoLevel.on('input', this, () => {
      if (this.checkTicked()) this.readAutoLevel();
      else input_autoLevel.text = '';
    });
    this.btn_flag.on('click', this, () => R.notifyView(EEvent.GuildSelectIconOpen, this.flag.flogId || FIRST_FLAG));
    this.btn_rename.on('click', this, () => R.notifyView(EEvent.GuildChangeNameOpen));
    this.btn_confirm.on('click', this, this.onConfirm);
    if (GuildData.getGuildDetail()) this.showSettings();
    else GuildModel.ReqFactionHall();
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.ReceiveGuildHall]: () => this.showSettings(),
      [EEvent.UpdateGuildName]: () => this.showIdentity(),
      [EEvent.UpdateFlogSelect]: flag => {
        this.pickedFlag = flag;
        this.showIdentity();
      },
    };
  }

  private showSettings(): void {
    const detail = GuildData.getGuildDetail();
    if (!detail) return;
    // Others change the guild meanwhile.
    if (!this.hasTickedAuto) this.check_auto.check = detail.autoJoin;
    this.input_joinLevel.prompt = String(detail.limitLevel);
    this.input_autoLevel.prompt = String(detail.autoJoinLv);
    this.showIdentity();
  }

  private showIdentity(): void {
    const info = GuildData.getGuildInfo();
    this.flag.setFlog(this.pickedFlag || info?.flagId);
    this.lbl_name.text = info?.factionName ?? '';
  }

  private checkTicked(): boolean {
    return ensure(this.check_auto.check, TEXT_TICK_FIRST);
  }

  private readJoinLevel(): number {
    const highest = Number(Object.keys(C.RoleUpCfg).at(-1)) || 999;
    return readLevel(this.input_joinLevel.text, highest, TEXT_JOIN_LEVEL_TOO_LOW);
  }

  private readAutoLevel(): number {
    return readLevel(this.input_autoLevel.text, setting(GuildSetting.MaxAutoJoinLevel), TEXT_AUTO_LEVEL_TOO_LOW);
  }

  /** Sends what is valid, and closes also when something is not. */
  private onConfirm(): void {
    const detail = GuildData.getGuildDetail();
    const joinLevel = this.readJoinLevel();
    if (joinLevel) GuildModel.ReqJoinChange(joinLevel);
    if (detail) {
      const isAuto = this.check_auto.check;
      const autoLevel = (isAuto && this.readAutoLevel()) || detail.autoJoinLv;
      if (isAuto !== detail.autoJoin || autoLevel !== detail.autoJoinLv) GuildModel.ReqAutoJoin(isAuto, autoLevel);
    }
    if (this.pickedFlag) GuildModel.ReqChangeFlag(this.pickedFlag);
    this.close();
  }
}
