import { Label, List, Node, Stage } from '#engine';
import { compare, type Row } from './row';

const PAGES = 500;
const IN_VIEW = 9;

class Cell extends Node {
  static made = 0;
  readonly label = this.addChild(new Label());

  constructor() {
    super();
    this.resize(700, 132);
    Cell.made++;
  }
}

function open(rows: number): { list: List; made: number } {
  const before = Cell.made;
  const list = new Stage().addChild(new List().resize(700, 1000));
  list.cell = Cell;
  list.renderHandler = (cell, index) => {
    (cell as Cell).label.text = `第${index % 20}名 沼地的旅人`;
  };
  list.array = Array.from({ length: rows }, (_, i) => i);
  list.scrollTo(0);
  return { list, made: Cell.made - before };
}

/** Shows other rows in every cell, page after page; where there are only two pages, in turns. */
function scroll({ list }: { list: List }): void {
  const rows = list.array.length;
  for (let page = 0; page < PAGES; page++) list.scrollTo(rows > PAGES * IN_VIEW ? page * IN_VIEW : (page % 2) * rows);
}

/** A long list must cost what a short one does. */
export function measure(): Row[] {
  const long = open(10_000);
  const short = open(20);
  const [ours, reference] = compare(
    49,
    () => scroll(long),
    () => scroll(short),
  );
  return [
    {
      what: 'cells of a list of 10,000 rows, of 20',
      ours: long.made,
      reference: short.made,
      unit: 'cells',
      limit: { times: 1 },
    },
    { what: `${PAGES} pages of scrolling, in both`, ours, reference, unit: 'ms', limit: { times: 1.2 } },
  ];
}
