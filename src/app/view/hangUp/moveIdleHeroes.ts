import { HangUpData } from '#app/data/HangUpData';
import { HangUpModel } from '#app/model/HangUpModel';

/** Moves the idle heroes to a stage automatically. Sent once per stage, until the new state arrives. */
export function moveIdleHeroes(stage: number): void {
  if (HangUpData.askedId === stage) return;
  HangUpData.askedId = stage;
  HangUpModel.doHangUp(stage);
}
