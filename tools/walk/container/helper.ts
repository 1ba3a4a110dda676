import { readScripts } from './readScripts';

/** A worker that the game has asked its container for. Its name says which script, in which folder. */
const [folder, path] = JSON.parse(self.name);
const [own] = path.split('/');
Object.assign(globalThis, {
  worker: {
    onMessage: (run: (message: unknown) => void) => self.addEventListener('message', ({ data }) => run(data)),
    postMessage: (message: unknown) => self.postMessage(message),
  },
});
const read = readScripts(folder, (script) => {
  if (!script.startsWith(`${own}/`)) throw new Error(`${script} lies outside of the worker's folder`);
});
try {
  read(path);
} catch (error) {
  // The game ends a worker that takes long: what that one was reading fails then, and nobody minds.
  setTimeout(() => {
    throw error;
  });
}
