import { AView } from '#core/base/AView';
import type { Reactions } from '#core/component/AComponent';

export type { Reactions };

/** A screen that follows several notifications, each with a handler of its own. */
export abstract class ReactingView<Data = unknown> extends AView<Data> {
  protected abstract override reactions(): Reactions;
}
