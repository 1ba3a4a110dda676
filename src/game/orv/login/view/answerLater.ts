import { mainLoop, timer } from '#engine';

/** Ms until a question is answered for the player. */
const LATER = 10_000;
/** Ms between two looks whether anybody sees the page. */
const LOOK = 1000;

/** For whoever is asked to try again: it happens by itself, unless they have answered. `hide` is what `LoginMessage` gave. */
export function answerLater(hide: () => boolean, again: () => void): void {
  const waits = {};
  const answer = (): void => {
    // Who has left the game may play elsewhere by now.
    if (mainLoop.hidden) timer.once(LOOK, waits, answer);
    else if (hide()) again();
  };
  timer.once(LATER, waits, answer);
}
