/**
 * Returns a function that resets the static fields of a data class, and those of its base class, to their present
 * values. Stores use it at logout:
 *
 *     static readonly clear = fresh(this); // behind all fields
 */
export function fresh(type: object): () => void {
  const start = structuredClone({ ...Object.getPrototypeOf(type), ...type });
  return () => {
    Object.assign(type, structuredClone(start));
  };
}
