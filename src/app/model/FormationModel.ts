import { BattleSetData } from '#app/data/BattleSetData';
import { AModel } from '#core/base/Model';
import { R } from '#core/R';
import { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';

/** Fetches formations, and saves them. */
export class FormationModel extends AModel {
  /** A formation has come; with the message. */
  static readonly SetUpdate = 'S.SetUpdate';
  /** A formation was saved or refused; with the answer. */
  static readonly SaveSucc = 'FormationModel.SaveSucc';

  static register(): void {
    FormationModel.addProto(ProtoDef.onFormationReq, ProtoDef.onFormationSave);
  }

  static getFormation(formationId: number): void {
    FormationModel.sendMsg(ProtoDef.onFormationReq, { formationId });
  }

  /** Whoever saves writes the store too, at once. */
  static singleSave(formationId: number, heroIds: readonly number[] = [], totemId = 0): void {
    BattleSetData.rememberFormer(formationId);
    FormationModel.sendMsg(ProtoDef.onFormationSave, { formationId, heroIds, totemId });
  }

  static onFormationReq(formation: Reply<ProtoDef.onFormationReq>): void {
    BattleSetData.setAllBaSetData(formation);
    R.notifyView(FormationModel.SetUpdate, formation);
  }

  static onFormationSave(saved: Reply<ProtoDef.onFormationSave>): void {
    BattleSetData.forgetFormer(saved.formationId, Boolean(saved.result));
    R.notifyView(FormationModel.SaveSucc, saved);
  }
}
