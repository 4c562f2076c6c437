import { ELoginDotType } from '../net/DotPlatformUtils';

/** What must be done before the game is entered, in any order. */
export enum LoadingEnum {
  UserLogin = 0,
  Code = 1,
  Socket = 2,
  Resource = 3,
}

export interface LoadingStep {
  /** Its share of the progress bar. The weights add up to 99, so that the bar never shows 100 while loading. */
  weight: number;
  tip: string;
  /** What is reported when it is done, for a new account and for an old one. */
  dots: [newAccount: ELoginDotType, oldAccount: ELoginDotType];
}

const { Dot1300, Dot1400, Dot1500, Dot1600, Dot11000, Dot12000, Dot13000, Dot14000 } = ELoginDotType;

export const LOADING_STEPS: Record<LoadingEnum, LoadingStep> = {
  [LoadingEnum.UserLogin]: { weight: 15, tip: '登录游戏平台...', dots: [Dot1300, Dot11000] },
  [LoadingEnum.Code]: { weight: 33, tip: '加载核心库...', dots: [Dot1500, Dot13000] },
  [LoadingEnum.Socket]: { weight: 1, tip: '登录服务器...', dots: [Dot1600, Dot14000] },
  [LoadingEnum.Resource]: { weight: 50, tip: '加载资源中...', dots: [Dot1400, Dot12000] },
};
