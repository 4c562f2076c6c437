import { classes, List, Node, RichText, Row } from '#engine';
import type { Sample, SampleValue } from '../../screens/kit/sample';

type Fields = Record<string, unknown>;

/**
 * Fills a screen with sample data: texts into labels, properties and whole samples into the nodes named. A method
 * is called with its value.
 */
export function fill(view: Node, sample: Sample): void {
  const fields = view as unknown as Fields;
  for (const [name, value] of Object.entries(sample)) {
    const node = fields[name];
    if (typeof node === 'function') node.call(view, value);
    else if (!(node instanceof Node)) fields[name] = value;
    else if (node instanceof RichText && typeof value === 'string' && !('text' in node)) node.content = value;
    else if (typeof value === 'string' || typeof value === 'number') (node as unknown as Fields).text = value;
    else if (Array.isArray(value)) fillRows(node, value);
    else fill(node, value as Sample);
  }
}

/** Fills a list with items. Other nodes get the components that code would add: side by side in a row, else stacked. */
function fillRows(node: Node, rows: SampleValue[]): void {
  if (node instanceof List) {
    node.renderHandler = (cell, index) => fill(cell, rows[index] as Sample);
    node.array = rows;
    return;
  }
  let y = 0;
  const holder = node instanceof Row ? node : node.addChild(new Node());
  for (const { type, ...sample } of rows as Sample[]) {
    const part = holder.addChild(new (classes.node(String(type)) ?? Node)());
    fill(part, sample);
    if (holder !== node) part.y = y;
    y += part.height + 10;
  }
}
