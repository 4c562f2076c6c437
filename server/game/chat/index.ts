/** What other features use of the chat. See docs/features/chat.md. */
export { Channels, type ChatGroup, groupOf } from './channels';
export { announce, postAs, postSystemLine, whisper } from './post';
export { segment, template } from './segments';
