import { RequestGuard } from '#core/net/RequestGuard';
import type { ProtoDef } from '#enums/ProtoDef';

/** The requests that the latest answer to each question has sent. */
const sentBy = new Map<string, readonly ProtoDef[]>();

export function carryOut(question: string, answer: () => void): void {
  const before = RequestGuard.waiting;
  answer();
  sentBy.set(
    question,
    RequestGuard.waiting.filter(id => !before.includes(id)),
  );
}

/** Whether the latest answer is still under way: the question would be asked at the old price, or about what is spent. */
export function isUnderWay(question: string): boolean {
  const isWaiting = sentBy.get(question)?.some(id => RequestGuard.isWaiting(id)) ?? false;
  if (!isWaiting) sentBy.delete(question);
  return isWaiting;
}
