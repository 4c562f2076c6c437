import { start } from './start';

start((document.currentScript as HTMLScriptElement | null)?.src ?? '');
