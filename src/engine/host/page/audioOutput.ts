let output: AudioContext | null = null;

/** The browser's audio; null without one. Browsers keep it silent until the player has touched the page. */
export function audioOutput(): AudioContext | null {
  if (output || !globalThis.AudioContext) return output;
  const context = new AudioContext();
  output = context;
  const wake = (): void => {
    if (context.state !== 'running' && !document.hidden) context.resume().catch(() => {});
  };
  for (const name of ['pointerup', 'touchend', 'keydown']) document.addEventListener(name, wake, true);
  const follow = (): void => {
    if (document.hidden) context.suspend().catch(() => {});
    else wake();
  };
  document.addEventListener('visibilitychange', follow);
  // A call, say, has silenced it, and is over.
  context.addEventListener('statechange', wake);
  // The first sound may come when another page has long been in front.
  if (document.hidden) follow();
  return output;
}
