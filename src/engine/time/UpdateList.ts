import { reportStepError } from './stepErrors';

interface Member {
  step(ms: number): void;
}

/** Things that advance every step, in the order in which they joined. One that joins during a step waits for the next. */
export class UpdateList {
  private readonly members = new Set<Member>();

  add(member: Member): void {
    this.members.add(member);
  }

  remove(member: Member): void {
    this.members.delete(member);
  }

  get count(): number {
    return this.members.size;
  }

  step(ms: number): void {
    if (!this.members.size) return;
    for (const member of [...this.members]) {
      try {
        if (this.members.has(member)) member.step(ms);
      } catch (reason) {
        reportStepError('a script or animation', reason);
      }
    }
  }
}
