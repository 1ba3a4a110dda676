/** The device around the container: its screen, and the fingers of the player. */
const canvas = document.querySelector('canvas')!;
const worker = new Worker('worker.js');
const { clientWidth: width, clientHeight: height } = canvas;
const about = new URLSearchParams(location.search);
const surface = canvas.transferControlToOffscreen();
const begin = {
  screen: surface,
  folder: new URL('package/', location.href).href,
  width,
  height,
  calls: about.get('calls'),
  entry: about.get('entry'),
  account: about.get('account'),
  leaves: about.has('leaves'),
  isWhole: about.has('whole'),
};
worker.postMessage({ begin }, [surface]);

const waiting = new Map<number, { done(result: unknown): void; fail(error: Error): void }>();
worker.onmessage = ({ data: { id, result, fault, restart } }) => {
  if (restart) {
    // Whoever has left the login comes back by a new start.
    about.delete('leaves');
    location.search = `${about}`;
    return;
  }
  const { done, fail } = waiting.get(id)!;
  waiting.delete(id);
  if (fault) fail(new Error(fault));
  else done(result);
};
worker.onerror = ({ message, filename, lineno }) => console.error(`${message} ${filename}:${lineno}`);

/** Quick-game hosts take the game's icon from its package, and show it in their lists. */
async function showIcon(): Promise<void> {
  const { icon } = await (await fetch('package/manifest.json')).json();
  const picture = new Image();
  picture.src = `package${icon}`;
  await picture.decode();
}
if (begin.calls === 'qg') void showIcon();

const tell = (name: string, event: object): void => worker.postMessage({ tell: name, event });
let last = 0;
Object.assign(window, {
  /** Calls what a script of the package offers, or the container's own with ''. */
  ask: (path: string, name: string, ...args: unknown[]) =>
    new Promise((done, fail) => {
      const id = ++last;
      waiting.set(id, { done, fail });
      worker.postMessage({ ask: { id, path, name, args } });
    }),
  /** Something happens to the game. */
  tell,
  type: (value: string) => {
    tell('onKeyboardInput', { value });
    tell('onKeyboardComplete', { value });
  },
});

const fingers = { pointerdown: 'onTouchStart', pointermove: 'onTouchMove', pointerup: 'onTouchEnd' } as const;
for (const [event, name] of Object.entries(fingers))
  canvas.addEventListener(event as keyof typeof fingers, ({ clientX, clientY }) =>
    worker.postMessage({ tell: name, event: { changedTouches: [{ identifier: 0, clientX, clientY }] } }),
  );
