/** What every JavaScript engine has by itself. */
const LANGUAGE = `
  Object Function Array Number parseFloat parseInt Boolean String Symbol Date Promise RegExp Error AggregateError
  EvalError RangeError ReferenceError SyntaxError TypeError URIError SuppressedError globalThis JSON Math Intl
  ArrayBuffer Atomics Uint8Array Int8Array Uint16Array Int16Array Uint32Array Int32Array BigUint64Array
  BigInt64Array Uint8ClampedArray Float32Array Float64Array Float16Array DataView Map BigInt Set Iterator WeakMap
  WeakSet Proxy Reflect FinalizationRegistry WeakRef DisposableStack AsyncDisposableStack decodeURI
  decodeURIComponent encodeURI encodeURIComponent escape unescape eval isFinite isNaN Infinity NaN undefined
  WebAssembly`;

/** What mini-game hosts add to it. */
const HOSTED = 'console setTimeout clearTimeout setInterval clearInterval';

/** What an adapter has to add. `docs/publishing.md` lists the same. */
const ADAPTED = 'fetch WebSocket OffscreenCanvas createImageBitmap requestAnimationFrame performance';

/**
 * Takes away all other globals of a browser's worker, so that the game finds no more here than in a real host. What the
 * stand-in itself needs of them, it has to remember first.
 */
export function takeAwayGlobals(): void {
  const kept = new Set(`constructor ${LANGUAGE} ${HOSTED} ${ADAPTED}`.split(/\s+/));
  // Canvas and connection share this prototype.
  const { prototype: shared } = EventTarget;
  for (let owner: object = globalThis; owner !== shared; owner = Object.getPrototypeOf(owner)) {
    const names = Object.getOwnPropertyNames(owner).filter(name => !kept.has(name));
    for (const name of names) Reflect.deleteProperty(owner, name);
  }
}
