/** So many presses in a row close something before one leaves the page. */
const MOST = 5;

/** Entries of ours in the browser's history, behind the page's own. */
const depth = (): number => Number((history.state as { depth?: number } | null)?.depth) || 0;

/** The back button leaves the page only when `run` had nothing to close, and is pressed once more. */
export function listenToBack(run: () => boolean): void {
  let last = depth();
  const add = (): void => {
    if (depth() >= MOST) return;
    last = depth() + 1;
    history.pushState({ depth: last }, '');
  };
  // Browsers skip entries that were made without a tap, and take one for each. The first may have been at the login.
  if (navigator.userActivation?.hasBeenActive) add();
  addEventListener('pointerup', add);
  addEventListener('popstate', () => {
    const before = last;
    last = depth();
    if (last >= before || run() || !last) return;
    // All at once: the next press leaves.
    history.go(-last);
    last = 0;
  });
}
