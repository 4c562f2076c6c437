/** A notification: a name and a body. Created for each post. */
export class ANotification {
  constructor(
    private readonly name: string,
    private readonly body?: unknown,
  ) {}

  getName(): string {
    return this.name;
  }
  getBody(): unknown {
    return this.body;
  }
}
