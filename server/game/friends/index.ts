/** What other features use of friends. See docs/features/friends.md. */
export { areFriends, friendsOf, hasApplied } from './circle';
export { shareLuck } from './goodNews';
