import { EMailTidType } from '#enums/mail';
import { defineRefusals } from './errors';
import { idsOf } from './ids';
import type { Seed, Seeds } from './seeds';

const id = idsOf('mail');
const COLOURS = { name: '#15539e', key: '#b8600c' };

/** A `MailCfg` row. Parameters fill the "%s" of its text in order. "{name:…}" and "{key:…}" colour words. */
export const mailRow = (id: number, title: string, text: string): Seed<'MailCfg'> => ({
  id,
  title,
  content: text.replace(
    /\{(name|key):(.*?)\}/g,
    (_, colour: keyof typeof COLOURS, words) => `<color=${COLOURS[colour]}>${words}</color>`,
  ),
});

export const MailTemplate = {
  Welcome: id(1),
  Maintenance: id(2),
  FriendsAdvice: id(3),
  /** The parameter is the player's name. */
  Letter: id(4),
};

const templates: Seeds = {
  MailCfg: [
    mailRow(
      MailTemplate.Welcome,
      '欢迎来到沼地',
      '亲爱的旅人：<br>穿过雾气的路不好走，很高兴你平安抵达。随信附上一点{key:盘缠}，愿它帮你找到第一批同伴。<br>愿灯火长明，剑锋不钝。',
    ),
    mailRow(
      MailTemplate.Maintenance,
      '维护补偿',
      '亲爱的旅人：<br>昨夜的例行维护比预计多用了{key:%s分钟}，让你久等了。补偿随信附上，请及时领取。',
    ),
    mailRow(
      MailTemplate.FriendsAdvice,
      '结伴同行',
      '沼地的夜很长，有朋友就不难熬。<br>每天和好友互赠{key:爱心}，攒够了就能进行友情召唤。好友召唤到稀有英雄时，别忘了去{name:喜闻}里沾沾欧气。',
    ),
    mailRow(MailTemplate.Letter, '信使的问候', '亲爱的{name:%s}：<br>信使顺路经过，给你捎来了这封信。'),
    mailRow(EMailTidType.ETid_600501, '英雄来投', '{name:%s}听说了你的事迹，决定与你同行。'),
  ],
};

export const mailRefusals = defineRefusals('mail', { NoMail: '这封邮件已经不在了' });

export default [templates, mailRefusals.seeds];
