import { nextId } from '#engine';

/** The base of services that have one instance. */
export class SingleCls {
  private static readonly instances = new Map<unknown, SingleCls>();
  readonly hashCode = nextId();

  /** The one instance of the class it is called on, made by the first call with that call's arguments. */
  static getIns<T extends SingleCls, A extends unknown[]>(this: new (...args: A) => T, ...args: A): T {
    const made = (SingleCls.instances.get(this) as T | undefined) ?? new this(...args);
    SingleCls.instances.set(this, made);
    return made;
  }

  static dispose(): void {
    SingleCls.instances.delete(this);
  }
}
