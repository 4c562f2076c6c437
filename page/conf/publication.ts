import type { Settings } from './settings';

/** Texts of the first screen that all builds share. */
export const publication = {
  ISBN: 'ISBN 978-7-0000-0000-0',
  GameWord: '出版单位：石楠数字出版社',
  TecAndNum: '批文：国新出审〔2020〕0000号',
  Copyright: '著作权人：羽沼工作室',
  AgeTips: '适合16岁以上玩家',
} satisfies Settings;
