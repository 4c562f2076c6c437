// What the oldest browsers lack of ES2023, and `structuredClone`.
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
      throw new DOMException(`${String(value)} could not be cloned.`, 'DataCloneError');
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
})();
