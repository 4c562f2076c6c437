import { RequestGuard } from '#core/net/RequestGuard';
import type { ProtoDef } from '#enums/ProtoDef';
import type { DialogData } from './InfoDialog';

/** The question answered last, and the requests that its answer has sent. */
let latest: { question: DialogData; sent: readonly ProtoDef[] } = { question: {}, sent: [] };

export function carryOut(question: DialogData, answer: () => void): void {
  const before = new Map(RequestGuard.waiting.map(id => [id, RequestGuard.countWaiting(id)]));
  answer();
  const sent = RequestGuard.waiting.filter(id => RequestGuard.countWaiting(id) > (before.get(id) ?? 0));
  latest = { question, sent };
}

/** While this is true, the question would be asked at the old price, or about what is spent. */
export const isUnderWay = ({ content, about }: DialogData): boolean =>
  content === latest.question.content && about === latest.question.about && RequestGuard.isWaiting(...latest.sent);
