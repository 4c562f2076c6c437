import type { ACheckBox } from '#app/components/base/ACheckBox';
import { MsgTips } from '#app/components/pop/MsgTips';
import { HeroModel } from '#app/model/HeroModel';
import { FuncUtils } from '#app/utils/FuncUtils';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import { EFuncType } from '#enums/EFuncType';
import type { Nodes } from '#generated/nodes';

export interface HeroDiscussAccusationView extends Nodes<'hero/HeroDiscussAccusation'> {}

const TEXT_REASONS = [2060006, 2060007, 2060008, 2060009, 2060010];
const TEXT_PROMPT = 2060011;
const TEXT_NO_REASON = 2060013;

/** Reports a comment, with one ticked reason or a typed one. */
export class HeroDiscussAccusationView extends AView<{ id: number; heroId: number; commont: string }> {
  override $viewName = 'HeroDiscussAccusationView';

  private get boxes(): ACheckBox[] {
    return this.box_reasons.children as ACheckBox[];
  }

  protected override onCreate(): void {
    for (const [i, box] of this.boxes.entries()) {
      box.text = L.getLan(TEXT_REASONS[i]);
      box.setCheckCallback(this, () => {
        for (const other of this.boxes) if (other !== box) other.check = false;
      });
    }
    this.input_desc.prompt = L.getLan(TEXT_PROMPT);
    this.btn_sure.on('click', this, this.onConfirm);
  }

  private onConfirm(): void {
    if (!FuncUtils.FuncOpen(EFuncType.HeroDiscussAcc, true)) return;
    const reason = TEXT_REASONS[this.boxes.findIndex(({ check }) => check)];
    const desc = this.input_desc.text.trim() || (reason ? L.getLan(reason) : '');
    if (!desc) {
      MsgTips.tipsError2Tag(TEXT_NO_REASON);
      return;
    }
    const { id, heroId, commont } = this.data;
    HeroModel.DisscussionAccusationReq_263005(id, heroId, commont, desc);
    this.close();
  }
}
