import { AView } from '#core/base/AView';

/** Handlers by notification name. */
export type Reactions = Record<string, (body: never) => void>;

/** A screen that follows several notifications, each with a handler of its own. */
export abstract class ReactingView<Data = unknown> extends AView<Data> {
  protected abstract reactions(): Reactions;

  override getObservers(): string[] {
    return Object.keys(this.reactions());
  }

  override handleMessage(name: string, body: unknown): void {
    this.reactions()[name](body as never);
  }
}
