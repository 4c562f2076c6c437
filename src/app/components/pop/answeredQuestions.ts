import { RequestGuard } from '#core/net/RequestGuard';
import type { DialogData } from './InfoDialog';

/** An answered question, and the requests that its answer has sent. */
interface Answered {
  readonly question: DialogData;
  readonly sent: readonly object[];
}

let answered: Answered[] = [];

const isWaiting = ({ sent }: Answered): boolean => {
  const { waiting } = RequestGuard;
  return sent.some(request => waiting.includes(request));
};

export function carryOut(question: DialogData, answer: () => void): void {
  const before = RequestGuard.waiting;
  answer();
  const sent = RequestGuard.waiting.filter(request => !before.includes(request));
  answered = [...answered.filter(isWaiting), { question, sent }];
}

/** While this is true, the question would be asked at the old price, or about what is spent. */
export const isUnderWay = ({ content, about }: DialogData): boolean =>
  answered.some(one => one.question.content === content && one.question.about === about && isWaiting(one));
