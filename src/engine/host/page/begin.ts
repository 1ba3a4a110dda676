import { completeLanguage } from '../completeLanguage';
import { renewFiles } from './renewFiles';
import { tellFault } from './tellFault';

/** What the page runs before the game's scripts, in browsers of any age: nothing may import it. */
completeLanguage(window as unknown as Record<string, unknown>);

// The page begins with it: where the line is lost before this script has come, nobody else could tell.
delete document.documentElement.dataset.fault;

// It came with the oldest browsers that must play. Whoever gets in all the same reads no more of it.
if (!('hasIndices' in RegExp.prototype)) tellFault('browser');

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
