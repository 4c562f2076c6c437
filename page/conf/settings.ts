import type { GameConst } from '#client/GameConst';

/** What a build configuration may set: any field of the settings that is plain data. */
export type Settings = {
  -readonly [Key in keyof typeof GameConst as (typeof GameConst)[Key] extends Data
    ? Key
    : never]?: (typeof GameConst)[Key];
};

type Data = string | number | boolean | string[];

/** The operator's services: every address that a build contains. `docs/publishing.md` says which build asks which. */
const SERVICES = {
  test: 'https://test.quillmoor.example',
  version: 'https://version.quillmoor.example',
  review: 'https://review.quillmoor.example',
  iosReview: 'https://ios-review.quillmoor.example',
  wechat: 'https://wechat.quillmoor.example',
  trial: 'https://trial.quillmoor.example',
  boughtTraffic: 'https://apk.quillmoor.example',
  partner: 'https://partner.quillmoor.example',
  partnerPackage: 'https://partner-apk.quillmoor.example',
  /** Tables and texts of the platforms that have a `configFile`. */
  archives: 'https://content.quillmoor.example/pwdn/config',
  partnerArchives: 'https://partner-content.quillmoor.example/pwdn/config',
  miniGameFiles: 'https://content.quillmoor.example/pwdn/weixin/pwdn/test/201907241443',
  reports: 'https://report.quillmoor.example',
};

/** The services by their names, without a slash at the end: the client adds its own. */
export const HOSTS = Object.fromEntries(
  Object.entries(SERVICES).map(([name, address]) => [name, address.replace(/\/+$/, '')]),
) as typeof SERVICES;

/** Settings that all builds share. */
export const released = {
  isShowAccount: false,
  showGM: false,
  isAutoLogin: false,
  isProto: false,
  DEBUG: false,
  isHttps: true,
} satisfies Settings;
