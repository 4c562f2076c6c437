import type { EActivityType } from '#enums/activity';

type Handler = (activityId: number) => boolean;

/** For each kind of activity, the test whether something waits for the player. */
export class ActivityRedHandler {
  private static readonly handlerDic = new Map<number, Handler>();

  /** Call it in the `register` of the kind's model. */
  static addHandler(kind: EActivityType, handler: Handler): void {
    ActivityRedHandler.handlerDic.set(kind, handler);
  }

  static hasKey(kind: number): boolean {
    return ActivityRedHandler.handlerDic.has(kind);
  }

  static runHandler(kind: number, activityId: number, fallback: boolean): boolean {
    return ActivityRedHandler.handlerDic.get(kind)?.(activityId) ?? fallback;
  }
}
