/**
 * Remembers the static fields of a data class and of its base class as they are now; the function it gives brings them back.
 * So every store forgets the former player the same way, also in fields that are added later:
 *
 *     static readonly clear = fresh(this); // behind all fields
 */
export function fresh(type: object): () => void {
  const start = structuredClone({ ...Object.getPrototypeOf(type), ...type });
  return () => {
    Object.assign(type, structuredClone(start));
  };
}
