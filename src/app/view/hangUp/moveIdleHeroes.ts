import { HangUpData } from '#app/data/HangUpData';
import { HangUpModel } from '#app/model/HangUpModel';
import { LoginModel } from '#app/model/LoginModel';

/**
 * Moves the idle heroes to a stage automatically. Asks once for each stage, because the server may decline, and again
 * after a reconnect, because the request may be lost. False if it did not ask.
 */
export function moveIdleHeroes(stage: number): boolean {
  const { asked } = HangUpData;
  if (asked.stage === stage && asked.entry === LoginModel.entries) return false;
  HangUpData.asked = { stage, entry: LoginModel.entries };
  HangUpModel.doHangUp(stage);
  return true;
}
