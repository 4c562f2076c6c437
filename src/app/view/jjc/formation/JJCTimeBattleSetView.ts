import { JJCTimeData, type TimedFormation } from '#app/data/JJCTimeData';
import { JJCTimeModel } from '#app/model/JJCTimeModel';
import { showHeroInfo } from '#app/view/battleSet/heroInfo';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { EditorMode } from '#enums/arenas';
import { EEvent } from '#enums/event/EEvent';
import { FormationType } from '#enums/formation';
import { ProtoDef } from '#enums/ProtoDef';
import type { Nodes } from '#generated/nodes';
import { RowsEditor } from './RowsEditor';
import type { SlotRow } from './SlotRow';

export interface JJCTimeBattleSetView extends Nodes<'jjc/formation/JJCTimeBattleSetView'> {}

const { Attack, Defence } = EditorMode;
const MAIN_ROW = 0;
const SUBSTITUTE_ROW = 1;

/** The timed arena's main heroes and substitutes. It saves them, reads them back, and in an attack then fights. */
export class JJCTimeBattleSetView extends RowsEditor {
  protected readonly formationType = FormationType.ARENA_TIME_DEF;
  /** The main screen's requests may be answered while this is open. `unread`: sent, but not asked for again. */
  private step: 'editing' | 'unread' | 'reading' | 'fighting' = 'editing';

  protected get rows(): SlotRow[] {
    return [this.row_1, this.row_2];
  }
  private get lenses() {
    return [this.img_see_0, this.img_see_1, this.img_see_2, this.img_see_3, this.img_see_4, this.img_see_5];
  }

  /** The first attack starts from the defence. */
  private get stored(): TimedFormation | null {
    return JJCTimeData.getMyFormation(this.isAttack && !JJCTimeData.checkFormationEmpty(Attack) ? Attack : Defence);
  }

  protected override onCreate(): void {
    super.onCreate();
    this.whenOwnDone(ProtoDef.onTimeArenaSaveFormationReq_363014, isLost => isLost || this.readBack());
    // After a reconnect, the main screen asks for the formation again. That must not start a fight.
    this.onNoReply(ProtoDef.onTimeArenaMyFormationReq_363013, () => {
      if (this.isAttack && this.step === 'reading') this.step = 'unread';
    });
    this.whenOwnDone(ProtoDef.onTimeArenaPkReq_363004, () => this.finish());
    this.com_totem.setCardId(this.stored?.craftId ?? 0, this.formationType);
    for (const [slot, lens] of this.lenses.entries()) lens.on('click', this, () => showHeroInfo(this.heroAt(slot)));
  }

  protected override doDestroy(): void {
    // The answer may still come, or be lost.
    if (this.step === 'unread' || this.step === 'reading')
      JJCTimeModel.TimeArenaMyFormationReq_363013(this.options.type);
    if (this.isCreated && !this.isAttack && JJCTimeData.checkFormationEmpty(Defence)) R.notifyView(EEvent.jjc_363013_2);
  }

  protected storedHeroIds(): number[] {
    return this.stored?.team ?? [];
  }

  protected showRows(): void {
    this.com_halo.setHalos(this.cardsOf(MAIN_ROW));
    for (const [slot, lens] of this.lenses.entries()) lens.visible = this.heroIds[slot] > 0;
  }

  protected findFault(): string | undefined {
    const main = this.idsOf(MAIN_ROW);
    if (!main.some(Boolean)) return '至少上阵1位主力英雄';
    if (!main.every(Boolean) && this.idsOf(SUBSTITUTE_ROW).some(Boolean)) return '主力英雄未达到6名时无法上阵替补英雄';
    return undefined;
  }

  protected send(): void {
    this.step = 'unread';
    JJCTimeModel.TimeArenaSaveFormationReq_363014(this.options.type, this.com_totem.getCraftId(), [...this.heroIds]);
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.jjc_363013]: ({ type }) => type === this.options.type && this.onReadBack(),
    };
  }

  private readBack(): void {
    this.step = 'reading';
    JJCTimeModel.TimeArenaMyFormationReq_363013(this.options.type);
  }

  private onReadBack(): void {
    if (this.step !== 'reading') return;
    this.step = 'fighting';
    if (this.isAttack) JJCTimeModel.TimeArenaPkReq_363004(this.options.rid);
    else this.finish();
  }
}
