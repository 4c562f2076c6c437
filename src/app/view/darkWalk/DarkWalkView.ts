import { SShowModel } from '#app/components/model/SShowModel';
import { DarkWalkerData } from '#app/data/DarkWalkerData';
import { getModelByCardId } from '#app/data/hero/cards';
import { DarkWalkModel } from '#app/model/DarkWalkModel';
import { TextUtils } from '#app/utils/TextUtils';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import type { NotificationName } from '#core/notifications';
import { R } from '#core/R';
import { ATools } from '#core/utils/ATools';
import { TimeUtils } from '#core/utils/TimeUtils';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { DARK_WALK_FINAL, DARK_WALKER } from '#enums/tasks';
import type { Nodes } from '#generated/nodes';

export interface DarkWalkView extends Nodes<'darkWalk/DarkWalkView'> {}

const TEXT_TIME_LEFT = 37000007;
const MISSIONS = DARK_WALK_FINAL - 1;
const PREVIEW_LEVEL = 100;
const MODEL_SCALE = 0.85;

const checkRed = (): void => R.notifyView(EEvent.RedCheck, { key: EFuncType.DarkWalk, isAll: false });

/** The dark walker with his three missions. */
export class DarkWalkView extends AView {
  private figure!: SShowModel;

  protected override onCreate(): void {
    this.figure = this.addScript(SShowModel);
    this.figure.init({
      node: this.box_model,
      point: this.point_model.toStage(0, 0),
      sceneKey: 'DarkWalkView',
      canVoice: false,
      keepsSize: true,
      cb: () => this.onResizeAfter(),
    });
    this.figure.showModel(getModelByCardId(DARK_WALKER), MODEL_SCALE);
    const heroInfo = { cardId: DARK_WALKER, level: PREVIEW_LEVEL };
    this.btn_hero.on('click', this, () => R.notifyView(EEvent.FormCheckHero, { heroInfo }));
    this.btn_close.on('click', this, this.close);
    this.btn_final.on('click', this, () => DarkWalkModel.DarkActRewardReq());
    this.dimWhileWaiting(this.btn_final, ProtoDef.DarkActRewardResp);
    DarkWalkModel.DarkActInfoReq();
  }

  override onResizeAfter(): void {
    this.figure.setPos(this.point_model.toStage(0, 0));
  }

  /** Rewards are taken on screens above this one, and the final claim's reply carries no state. */
  override onRefresh(): void {
    DarkWalkModel.DarkActInfoReq();
    DarkWalkerData.isUsePush = false;
  }

  protected override doDestroy(): void {
    checkRed();
    R.notifyView(EEvent.UpdateRedPointByFunID, EFuncType.DarkWalk);
  }

  override getObservers(): NotificationName[] {
    return [EEvent.DarkWalkResp, EEvent.DarkWalkRewardResp];
  }

  override handleMessage(): void {
    const { tasks, isFinalTaken } = DarkWalkerData;
    const finished = tasks.filter(({ finish }) => finish).length;
    this.list.update(tasks);
    this.lbl_progress.text = `完成进度：${finished}/${MISSIONS}`;
    this.img_taken.visible = finished === MISSIONS && isFinalTaken;
    this.btn_final.visible = finished === MISSIONS && !isFinalTaken;
    ATools.loop(1000, this, this.showTime);
    checkRed();
  }

  private showTime(): void {
    const left = DarkWalkerData.getLeaveTime();
    this.lbl_time.text =
      left < 0
        ? '活动已结束'
        : L.getLan(TEXT_TIME_LEFT) + TextUtils.setColorString(TimeUtils.format2(left, true), '5dd035');
  }
}
