import { readdirSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';

const FOLDER = 'server/tables';
/** What players say in comments is a sample. */
const SAMPLES = `${FOLDER}/comments.ts`;
/** The texts that a client shows before it has the tables. */
const TIPS = 'src/client/TipsConfig.ts';

const NUMBER = '(?:[2-9]|\\d{2,}|[二两三四五六七八九十半])+';
const MEASURE =
  '(?:次|小时|天|分钟|秒|名|人|个|张|层|关|级|件|枚|倍|成|点|%|折|元|种|支|队|积分|面|周|章|条|局|题|字|组|轮|份)';
const COUNT = new RegExp(`一半|${NUMBER}${MEASURE}`);

/** Parts of texts whose numbers are no setting, and why. */
const ALLOWED = [
  // Names, and numbers that the client counts on.
  /^第.天$/,
  /(?:抽奖|召唤|许愿|祈福)10次/,
  /^\d+元(?:减\d+元|档八折|基金优惠)券$/,
  /三人同心/,
  // The goal stands in the same row.
  /名英雄达到\d+级$/,
  // Weeks and months.
  /七天/,
  /30天.*内可购买/,
  // Sayings and advice.
  /第二天|两次探索|两三个回合|三名炽焰|两名耐打/,
  // What the tables' columns can hold: the steps of a suit, the places of a gift, the kinds of material.
  /两件.*四件|三个(?:自选格|格子)|两种材料|两种版本|六天各开放|第四名及以后|三件相同的/,
];

/** The texts in a line of code, without placeholders and markup. */
const textsIn = (line: string): string[] =>
  [...line.matchAll(/'((?:[^'\\]|\\.)*)'|`([^`]*)`/g)]
    .map(([, plain, template]) => plain ?? template.replace(/\$\{(?:[^{}]|\{[^{}]*\})*\}/g, ''))
    .map(text => text.replace(/<[^>]*>/g, ''))
    .filter(text => /[\u4e00-\u9fff]/.test(text));

test('a text that tells a number of the rules takes it from there', () => {
  const files = readdirSync(FOLDER, { recursive: true, encoding: 'utf8' })
    .map(file => `${FOLDER}/${file}`)
    .filter(file => file.endsWith('.ts') && !file.endsWith('.test.ts') && file !== SAMPLES);
  const written = [...files, TIPS].flatMap(file =>
    readFileSync(file, 'utf8')
      .split('\n')
      .filter(line => !/^\s*(?:\/\/|\/?\*)/.test(line))
      .flatMap(textsIn)
      .filter(text => COUNT.test(text) && !ALLOWED.some(part => part.test(text)))
      .map(text => `${file}: ${text}`),
  );
  expect(written).toEqual([]);
});
