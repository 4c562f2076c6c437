// Tells players that their browser is too old for the game. Old browsers have to run this script: it is published as it
// stands, and keeps to the JavaScript of 2009.
// biome-ignore lint/complexity/useArrowFunction: as above
(function () {
  // Chrome 90, Firefox 88 and Safari 15 brought this member. Without WebGL 2 the launcher shows the same.
  if (!('hasIndices' in RegExp.prototype)) document.getElementById('old').removeAttribute('hidden');
})();
