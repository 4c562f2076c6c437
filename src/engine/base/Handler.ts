/** Any function that can be called back; its owner becomes `this`. */
export type Method = (...args: never[]) => unknown;

export const call = (method: Method, owner: unknown, args: readonly unknown[]): unknown =>
  (method as (...all: unknown[]) => unknown).apply(owner, args as unknown[]);

/** A method with its owner and leading arguments. A one-shot handler is cleared after its first run. */
export class Handler {
  constructor(
    readonly owner: unknown,
    private method: Method | null,
    private readonly args: readonly unknown[] = [],
    readonly once = true,
  ) {}

  /** Runs the method with its own arguments, then the given ones. */
  run(...more: unknown[]): unknown {
    const method = this.method;
    if (!method) return undefined;
    if (this.once) this.method = null;
    return call(method, this.owner, more.length ? [...this.args, ...more] : this.args);
  }
}

/** A callback: a handler or a plain function. */
export type Callback<Args extends unknown[] = []> = Handler | ((...args: Args) => void) | null;

export function callBack<Args extends unknown[]>(callback: Callback<Args>, ...args: Args): void {
  if (callback instanceof Handler) callback.run(...args);
  else callback?.(...args);
}
