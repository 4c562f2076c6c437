import type { NoticeReply } from '#formats/platform';
import { sampleNotice } from './samples';

export const getNotice = (): NoticeReply => ({ code: 200, data: sampleNotice });
