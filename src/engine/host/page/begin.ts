import { completeLanguage } from '../completeLanguage';
import { renewFiles } from './renewFiles';
import { tellFault } from './tellFault';

/** What the page runs before the game's scripts, in browsers of any age: nothing may import it. */
completeLanguage(window as unknown as Record<string, unknown>);

// It came to browsers together with the youngest signs that the game's scripts are written in.
if (!('any' in Promise)) tellFault('browser');

addEventListener(
  'error',
  ({ target }) => {
    if (target instanceof HTMLScriptElement) tellFault('network');
  },
  true,
);

// Whoever tries again gets no file that was damaged on its way.
addEventListener('click', (event) => {
  if (!(event.target as Element).matches('#loading a')) return;
  event.preventDefault();
  renewFiles().then(() => location.reload());
});
