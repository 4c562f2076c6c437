import type { Runtime } from './Runtime';

/** An object of the native shell. Records are passed as JSON strings. */
export interface ShellObject {
  call(method: string, argument: string): void;
  callWithBack(callback: (answer: string) => void, method: string, argument: string): void;
}

/** The global `nativeRuntime`, which a native shell sets before it starts the game's code. */
export interface NativeRuntime extends Runtime {
  readonly os: 'android' | 'ios';
  createClass(name: string): ShellObject;
  /** Takes over the back key. */
  setBackKey?(pressed: () => void): void;
  alert?: (...what: unknown[]) => void;
}

/** The native shell in which the game runs, if it does. */
export const nativeRuntime = (): NativeRuntime | undefined =>
  (globalThis as { nativeRuntime?: NativeRuntime }).nativeRuntime;

/** Calls into the native shell. Without a shell every call does nothing. */
export const bridge = {
  shell: null as ShellObject | null,

  /** An older shell may lack the method. */
  call(name: string, argument = ''): void {
    try {
      bridge.shell?.call(methodName(name), argument);
    } catch (reason) {
      // The game's own log would go to the shell again.
      console.error(`the shell's ${name} failed`, reason);
    }
  },
  callWithBack(callback: (answer: string) => void, name: string, argument = ''): void {
    bridge.shell?.callWithBack(callback, methodName(name), argument);
  },
};

/** iOS names a method with its argument's colon. */
const methodName = (name: string): string => (nativeRuntime()?.os === 'ios' ? `${name}:` : name);
