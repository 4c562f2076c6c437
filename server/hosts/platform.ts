import type { Published } from '#client/main';
import type { LoginOptions } from '#client/native/SDKUtils';
import type { OrderReply } from '#formats/platform';

const game = globalThis as unknown as Published;

/** The browser's own. */
const { fetch } = globalThis;

/** Asks the player a question, where a real platform would open its own screen. */
export type Ask = (question: string) => Promise<boolean>;
type Result = (result: { code: number }) => void;

/** The fields of the platform's payment record that the stand-in uses. */
interface Payment {
  order_id: string;
  goodsName?: string;
  price?: number;
}

/** A stand-in platform: payments cost nothing, and advertisements end at once. */
export const makePlatform = (ask: Ask, login: LoginOptions) => {
  const answer = async (question: string, callback: Result | null, target: unknown) => {
    const code = (await ask(question)) ? 1 : 0;
    callback?.call(target, { code });
  };
  return {
    async pay({ order_id, goodsName = '商品', price = 0 }: Payment): Promise<void> {
      if (!(await ask(`支付 ${price} 元购买“${goodsName}”？`))) return;
      const reply = await fetch(`/?action=pay.settle&order_id=${encodeURIComponent(order_id)}`);
      const { code, data }: OrderReply = await reply.json();
      if (code !== 200) await ask(`支付未完成：${data ?? '订单已失效'}`);
    },
    async realName(): Promise<void> {
      if (await ask('完成实名认证？')) game.SDKUtils.realNameSuc();
    },
    login: () => setTimeout(() => game.SDKUtils.doLoginOptions(login)),
    doShareMsg: (message: { title: string }, callback: Result | null, target: unknown) =>
      answer(`分享“${message.title}”？`, callback, target),
    openVideoAd: (callback: Result | null, target: unknown) => answer('看完广告？', callback, target),
    copyText: (text: string) => ask(`已复制：${text}`),
    jumpToMiniProgram: ({ appId }: { appId: string }) => ask(`前往小游戏 ${appId}？`),
    openSDKGm: () => ask('联系客服？'),
  };
};

export type Platform = ReturnType<typeof makePlatform>;
