/** What other features use of friends. See docs/features/friends.md. */
export { areFriends, friendsOf, hasApplied, lineTimeOf } from './friendLists';
export { shareLuck } from './goodNews';
