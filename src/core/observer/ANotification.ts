/** What is posted on the router: a name and whatever belongs to it. Made for each post, not kept. */
export class ANotification {
  constructor(
    private readonly name: string,
    private readonly body?: unknown,
    private readonly type?: string,
  ) {}

  getName(): string {
    return this.name;
  }
  getBody(): unknown {
    return this.body;
  }
  getType(): string | undefined {
    return this.type;
  }
}
