// What the oldest browsers lack of ES2023, and what mini-game hosts lack of the web.
(() => {
  const add = (target, members) => {
    for (const [name, value] of Object.entries(members)) {
      if (!(name in target)) Object.defineProperty(target, name, { value, writable: true, configurable: true });
    }
  };

  const whole = number => Math.trunc(number) || 0;
  const fromEnd = (list, index) => (whole(index) < 0 ? list.length + whole(index) : whole(index));
  const at = {
    at(index) {
      return this[fromEnd(this, index)];
    },
  };
  const lists = {
    ...at,
    findLastIndex(test, self) {
      for (let i = this.length - 1; i >= 0; i--) if (test.call(self, this[i], i, this)) return i;
      return -1;
    },
    findLast(test, self) {
      return this[this.findLastIndex(test, self)];
    },
    toReversed() {
      return this.slice().reverse();
    },
    toSorted(compare) {
      return this.slice().sort(compare);
    },
    with(index, value) {
      const place = fromEnd(this, index);
      if (place < 0 || place >= this.length) throw new RangeError('Invalid index');
      const copy = this.slice();
      copy[place] = value;
      return copy;
    },
  };
  add(String.prototype, at);
  add(Object.getPrototypeOf(Int8Array.prototype), lists);
  add(Array.prototype, {
    ...lists,
    toSpliced(...change) {
      const copy = this.slice();
      copy.splice(...change);
      return copy;
    },
  });
  add(Object, { hasOwn: (object, key) => Object.getOwnPropertyDescriptor(object, key) !== undefined });

  /** Copies data: also shared and circular references, but no boxed values, errors and files. */
  const clone = (value, copies) => {
    if (typeof value === 'function' || typeof value === 'symbol') {
      throw Object.assign(new Error(`${String(value)} could not be cloned.`), { name: 'DataCloneError' });
    }
    if (typeof value !== 'object' || value === null) return value;
    if (copies.has(value)) return copies.get(value);
    const keep = copy => {
      copies.set(value, copy);
      return copy;
    };
    if (value instanceof Date) return keep(new Date(value));
    if (value instanceof RegExp) return keep(new RegExp(value));
    if (value instanceof ArrayBuffer) return keep(value.slice(0));
    if (ArrayBuffer.isView(value)) {
      const { buffer, byteOffset, length, byteLength } = value;
      return keep(new value.constructor(clone(buffer, copies), byteOffset, length ?? byteLength));
    }
    if (value instanceof Map) {
      const copy = keep(new Map());
      for (const [key, item] of value) copy.set(clone(key, copies), clone(item, copies));
      return copy;
    }
    if (value instanceof Set) {
      const copy = keep(new Set());
      for (const item of value) copy.add(clone(item, copies));
      return copy;
    }
    const copy = keep(Array.isArray(value) ? new Array(value.length) : {});
    for (const key of Object.keys(value)) copy[key] = clone(value[key], copies);
    return copy;
  };
  add(globalThis, { structuredClone: value => clone(value, new Map()) });

  const UNKNOWN = 0xfffd;
  const LONE_SURROGATE = /[\ud800-\udfff]/gu;
  class TextEncoder {
    encode(text) {
      const bytes = unescape(encodeURIComponent(text.replace(LONE_SURROGATE, String.fromCharCode(UNKNOWN))));
      return Uint8Array.from(bytes, byte => byte.charCodeAt(0));
    }
  }
  /** How many bytes follow the first one of a character. */
  const following = first => [0xc2, 0xe0, 0xf0].filter(least => first >= least && first < 0xf5).length;
  class TextDecoder {
    decode(data) {
      const bytes = ArrayBuffer.isView(data) ? data : new Uint8Array(data);
      let text = '';
      for (let i = 0; i < bytes.length; ) {
        const first = bytes[i++];
        let left = first < 0x80 ? 0 : following(first);
        let code = left ? first & (0x3f >> left) : first < 0x80 ? first : UNKNOWN;
        for (; left && (bytes[i] & 0xc0) === 0x80; left--) code = (code << 6) | (bytes[i++] & 0x3f);
        text += String.fromCodePoint(left || code > 0x10ffff ? UNKNOWN : code);
      }
      return text.replace(/^\ufeff/, '');
    }
  }
  add(globalThis, { TextEncoder, TextDecoder });

  /** Aborts nothing: without a signal, what is under way runs to its end. */
  class AbortController {
    abort() {}
  }
  // The drawing libraries look for the browser's name.
  add(globalThis, { AbortController, navigator: { userAgent: '' } });
})();
