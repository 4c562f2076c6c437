import { HangUpData } from '#app/data/HangUpData';
import { HangUpModel } from '#app/model/HangUpModel';

/** Lets the heroes follow by themselves: asked once for each stage, until the server has told the new state. */
export function moveOn(stage: number): void {
  if (HangUpData.askedId === stage) return;
  HangUpData.askedId = stage;
  HangUpModel.doHangUp(stage);
}
