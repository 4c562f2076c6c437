/** A node of a syntax tree (ESTree). */
export interface Syntax {
  type: string;
  start: number;
  end: number;
}

const isSyntax = (value: unknown): value is Syntax => typeof (value as Syntax | null)?.type === 'string';

/** Calls back for a node and all below it, in the order of the text. Below one for which it returns true, it stops. */
export function visit<Kind extends Syntax>(node: Kind, see: (node: Kind) => unknown): void {
  if (see(node) === true) return;
  for (const value of Object.values(node)) {
    if (Array.isArray(value)) {
      for (const item of value) if (isSyntax(item)) visit(item as Kind, see);
    } else if (isSyntax(value)) visit(value as Kind, see);
  }
}
