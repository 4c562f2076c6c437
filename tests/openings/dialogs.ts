import type { Openings } from '.';

const question = () => ({ content: '确定吗？', state: 'twoBtn' });

export default { InfoDialog: question, InfoDialog2: question } satisfies Openings;
