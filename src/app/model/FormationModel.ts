import { BattleSetData } from '#app/data/BattleSetData';
import { AModel } from '#core/base/Model';
import { RequestGuard } from '#core/net/RequestGuard';
import { R } from '#core/R';
import { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';

declare module '#core/notifications' {
  interface Bodies {
    [FormationModel.SetUpdate]: Reply<ProtoDef.onFormationReq>;
    [FormationModel.SaveSucc]: Reply<ProtoDef.onFormationSave>;
  }
}

/** The name of the line-up editor that calls nobody back. One is open at a time for each formation. */
export const editorName = (formationType: number): string => `BattleSetView ${formationType}`;

/** Whether such an editor is open, perhaps below another window. */
export const isEditing = (formationType: number): boolean =>
  R.app.popLayer.childNamed(editorName(formationType)) !== undefined;

/** Fetches formations, and saves them. */
export class FormationModel extends AModel {
  /** Posted when a formation arrives, with the message. */
  static readonly SetUpdate = 'S.SetUpdate' as const;
  /** Posted when a save is accepted or refused, with the reply. */
  static readonly SaveSucc = 'FormationModel.SaveSucc' as const;

  static register(): void {
    FormationModel.addProto(ProtoDef.onFormationReq, ProtoDef.onFormationSave);
    FormationModel.addGuard(ProtoDef.onFormationSave, { repeats: true });
    RequestGuard.whenNoReply(ProtoDef.onFormationSave, FormationModel, BattleSetData.undoSaves);
  }

  static getFormation(formationId: number): void {
    FormationModel.sendMsg(ProtoDef.onFormationReq, { formationId });
  }

  /** The caller then writes the store, without waiting for the reply. */
  static singleSave(formationId: number, heroIds: readonly number[] = [], totemId = 0): void {
    BattleSetData.beginSave(formationId, { team: [...heroIds], craftId: totemId });
    FormationModel.sendMsg(ProtoDef.onFormationSave, { formationId, heroIds, totemId });
  }

  static onFormationReq(formation: Reply<ProtoDef.onFormationReq>): void {
    BattleSetData.setAllBaSetData(formation);
    R.notifyView(FormationModel.SetUpdate, formation);
  }

  static onFormationSave(saved: Reply<ProtoDef.onFormationSave>): void {
    BattleSetData.endSave(saved.formationId, Boolean(saved.result));
    R.notifyView(FormationModel.SaveSucc, saved);
  }
}
