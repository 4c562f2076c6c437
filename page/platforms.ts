import { HOSTS } from './conf/settings';

/** A platform that the page can be opened for. */
export interface Platform {
  platformHost: string;
  isHttps: boolean;
  platformSign: string;
  configFile: string;
  /** Absent when the archives are at the default address. */
  configUrl?: string;
  DotReportHost?: string;
}

const sign = (platformSign: string, configFile = '') => ({ platformSign, configFile });

/**
 * By the value of "qd" in the page's address. The test platform is at the page's own origin. The first three connect
 * securely only from an https page, which browsers allow no other connection.
 */
export const platforms = (origin: string, isHttps = origin.startsWith('https:')): Record<string, Platform> => ({
  test: { platformHost: origin, DotReportHost: origin, isHttps, ...sign('pwdn-test') },
  version: { platformHost: HOSTS.version, isHttps, ...sign('pwdn-test') },
  versionapply: { platformHost: HOSTS.review, isHttps, ...sign('pwdn-test') },
  iosapply: { platformHost: HOSTS.iosReview, isHttps: true, ...sign('ios-pwdn', 'ios') },
  wx: { platformHost: HOSTS.wechat, isHttps: true, ...sign('weixin-pwdn', 'weixin') },
  tiyan: { platformHost: HOSTS.trial, isHttps: true, ...sign('tiyan-pwdn') },
  apkml: { platformHost: HOSTS.boughtTraffic, isHttps: true, ...sign('apkml-pwdn', 'apkml') },
  moravel: {
    platformHost: HOSTS.partner,
    isHttps: true,
    ...sign('moravel-pwdn', 'moravel'),
    configUrl: HOSTS.partnerArchives,
  },
});
