import { UserError } from '#formats/UserError';
import { isTime, misses, type Row } from './bench/row';

/** What is measured; each subject gives its rows. */
const SUBJECTS: Record<string, () => Promise<{ measure(drawsEveryFrame: boolean): Promise<Row[]> | Row[] }>> = {
  size: () => import('./bench/size'),
  screen: () => import('./bench/screen'),
  icons: () => import('./bench/icons'),
  list: () => import('./bench/list'),
  messages: () => import('./bench/messages'),
  chat: () => import('./bench/chat'),
  tables: () => import('./bench/tables'),
  heroes: () => import('./bench/heroes'),
  idle: () => import('./bench/idle'),
  tour: () => import('./bench/tour'),
  tasks: () => import('./bench/tasks'),
  battle: () => import('./bench/battle'),
};

/** These give neither sizes nor counts. */
const TIMES = ['screen', 'icons', 'messages', 'tables', 'heroes', 'tasks'];

/**
 * npm run bench: one table, each row the client's figure beside a reference measured in the same run.
 * It fails when a size or a count misses its limit, and with --check also when a time does.
 * With names it measures only those subjects. With --sizes it leaves out what gives only times, and the browser fills
 * no pixels: that costs several cores, and changes only times.
 */
export default async function bench(args: string[]): Promise<void> {
  const names = args.filter(arg => !arg.startsWith('--'));
  if (names.some(name => !Object.hasOwn(SUBJECTS, name)))
    throw new UserError(`the subjects are ${Object.keys(SUBJECTS).join(', ')}`);
  const fails = (row: Row): boolean => misses(row) && (args.includes('--check') || !isTime(row));
  const drawsEveryFrame = !args.includes('--sizes');
  const all = Object.keys(SUBJECTS).filter(subject => drawsEveryFrame || !TIMES.includes(subject));
  const subjects = names.length ? names : all;
  const rows: Row[] = [];
  for (const [i, subject] of subjects.entries()) {
    tell(`measuring ${subject}, ${i + 1} of ${subjects.length}`);
    rows.push(...(await (await SUBJECTS[subject]()).measure(drawsEveryFrame)));
  }
  console.log(table(rows));
  for (const row of rows.filter(misses)) console.log(`over its limit${fails(row) ? '' : ' (not judged)'}: ${row.what}`);
  // Pages and workers of the measurements may still be open.
  process.exit(rows.some(fails) ? 1 : 0);
}

/** Apart from the table. On a terminal, whatever is printed next takes the line's place. */
function tell(text: string): void {
  process.stderr.write(process.stderr.isTTY ? `\x1b[K${text}\r` : `${text}\n`);
}

function table(rows: readonly Row[]): string {
  const cells = rows.map(({ what, ours, reference, unit, limit }) => [
    what,
    `${show(ours)} ${unit}`,
    reference === undefined ? '-' : `${show(reference)} ${unit}`,
    reference ? show(ours / reference) : '-',
    'times' in limit ? `${limit.times} times` : `${limit.most} ${unit}`,
  ]);
  cells.unshift(['', 'ours', 'reference', 'ratio', 'limit']);
  const widths = cells[0].map((_, column) => Math.max(...cells.map(row => row[column].length)));
  return cells
    .map(row => row.map((cell, i) => (i ? cell.padStart(widths[i]) : cell.padEnd(widths[i]))).join('  '))
    .join('\n');
}

const show = (value: number): string => (value >= 100 ? value.toFixed(0) : value.toFixed(2));
