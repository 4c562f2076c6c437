import { SShowModel } from '#app/components/model/SShowModel';
import { MsgTips } from '#app/components/pop/MsgTips';
import { ItemData } from '#app/data/ItemData';
import { SevenLoginData } from '#app/data/SevenLoginData';
import { SevenLoginModel } from '#app/model/SevenLoginModel';
import { ComScene } from '#app/scene/ComScene';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import type { NotificationName } from '#core/notifications';
import { R } from '#core/R';
import { LocalSaveData } from '#core/utils/LocalSaveData';
import { PathMgr } from '#core/utils/PathMgr';
import { ButtonState } from '#enums/ComEnums';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { PopEnum } from '#enums/view';
import type { Nodes } from '#generated/nodes';
import { sevenLoginSprite } from './SevenLoginItem';

export interface SevenLoginView extends Nodes<'sevenLogin/SevenLoginView'> {}

const TEXT_CLAIM = 6209002;
const TEXT_COME_TOMORROW = 6209004;
const MODEL_SCALE = 0.8;

const picture = (name: string): string => PathMgr.getAImages(`sevenLogin/sevenLogin_${name}.png`);

/** The seven days of login, below the hero of the next big reward. */
export class SevenLoginView extends AView {
  private figure!: SShowModel;

  protected override onCreate(): void {
    LocalSaveData.setDayLimit(EFuncType.SevenLogin);
    this.figure = this.addScript(SShowModel);
    this.figure.init({
      node: this.box_model,
      point: this.point_model.toStage(0, 0),
      sceneKey: ComScene.KeySevenLogin,
      canVoice: false,
      keepsSize: true,
      cb: () => this.onResizeAfter(),
    });
    this.btn_close.visible = this.viewInfo?.popType !== PopEnum.Null;
    this.btn_close.on('click', this, this.close);
    this.btn_hero.on('click', this, this.onShowHero);
    this.btn_claim.on('click', this, this.onClaim);
    this.dimWhileWaiting(this.btn_claim, ProtoDef.SDRewardResp);
    SevenLoginModel.SDRewardInfoReq();
  }

  override onResizeAfter(): void {
    this.figure.setPos(this.point_model.toStage(0, 0));
  }

  protected override doDestroy(): void {
    R.notifyView(EEvent.RedCheck, { key: EFuncType.SevenLogin, isAll: false });
    R.notifyView(EEvent.UpdateRedPointByFunID, EFuncType.SevenLogin);
  }

  override getObservers(): NotificationName[] {
    return [EEvent.SevenLoginUpdate, EEvent.ZeroReset];
  }

  override handleMessage(name: string): void {
    if (name === EEvent.ZeroReset) {
      LocalSaveData.setDayLimit(EFuncType.SevenLogin);
      return;
    }
    this.list_day.update(Array.from({ length: SevenLoginData.maxDay }, (_, i) => SevenLoginData.getCfgByDay(i + 1)));
    this.showHero();
    this.showClaim();
  }

  private showHero(): void {
    const row = SevenLoginData.showCfg;
    const hasHero = Boolean(row?.showModel);
    this.img_stage.visible = this.box_hero.visible = hasHero;
    this.figure.setActive(hasHero);
    if (!row || !hasHero) return;
    this.img_stage.src = picture(`modelBg${row.days}`);
    this.img_desc.src = picture(`desc${row.days}`);
    this.img_power.src = sevenLoginSprite(`power${row.days}`);
    if (this.figure.model?.m_pModelId !== row.modelId) this.figure.showModel(row.modelId, MODEL_SCALE);
  }

  private showClaim(): void {
    const { selectDay, maxDay } = SevenLoginData;
    const isClaimable = SevenLoginData.getDayCanGet(selectDay);
    this.img_claimed.visible = selectDay === maxDay && SevenLoginData.getDayIsGet(maxDay);
    this.btn_claim.visible = !this.img_claimed.visible;
    this.btn_claim.text = L.getLan(isClaimable ? TEXT_CLAIM : TEXT_COME_TOMORROW);
    this.btn_claim.currentState = isClaimable ? ButtonState.Yellow : ButtonState.Gray;
  }

  private onClaim(): void {
    const day = SevenLoginData.canGetDay;
    if (day) SevenLoginModel.SDRewardReq(day);
    // Before the server has told the days, nobody knows.
    else if (this.list_day.array.length) MsgTips.tipsError('当前没有可领取奖励');
  }

  private onShowHero(): void {
    const first = SevenLoginData.showCfg?.reward[0];
    if (first?.attr === RoleAttrEnum.Hero) R.notifyView(EEvent.HeroPreviewWindowView, { cardId: first.id });
    // Pieces of the hero, for example.
    else if (first) ItemData.showItemInfo(first.attr, first.id);
  }
}
