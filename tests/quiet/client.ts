import '#client/main';
import '#core/main';
import '#app/main';

// Loads the client's modules in the order in which the game does.
