import { RequestGuard } from '#core/net/RequestGuard';
import type { ProtoDef } from '#enums/ProtoDef';

/** The question answered last, and the requests that its answer has sent. */
let latest: { question: string; sent: readonly ProtoDef[] } = { question: '', sent: [] };

export function carryOut(question: string, answer: () => void): void {
  const before = RequestGuard.waiting;
  answer();
  latest = { question, sent: RequestGuard.waiting.filter(id => !before.includes(id)) };
}

/** While this is true, the question would be asked at the old price, or about what is spent. */
export const isUnderWay = (question: string): boolean =>
  question === latest.question && RequestGuard.isWaiting(...latest.sent);
