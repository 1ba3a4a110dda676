export type Exports = Record<string, (...args: never[]) => unknown>;
/** Before a script counts as missing. */
const TRIES = 4;

type Script = (require: (path: string) => unknown, module: { exports: Exports }, exports: object) => void;

/** Reads the scripts of a package as containers do: each once, and in a function of its own. `check` may refuse one. */
export function readScripts(folder: string, check: (path: string) => void = () => {}): (path: string) => Exports {
  const scope = globalThis as unknown as { importScripts(url: string): void; hostScripts: Record<string, Script> };
  const read = scope.importScripts.bind(scope);
  const modules = new Map<string, { exports: Exports }>();
  scope.hostScripts = {};
  const load = (path: string): Exports => {
    const known = modules.get(path);
    if (known) return known.exports;
    check(path);
    fetchScript(read, `${folder}scripts/${path}`);
    const module = { exports: {} };
    modules.set(path, module);
    const here = path.split('/').slice(0, -1);
    const require = (way: string): unknown => {
      const steps = [...here];
      for (const step of way.split('/')) {
        if (step === '..') steps.pop();
        else if (step !== '.') steps.push(step);
      }
      return load(steps.join('/'));
    };
    scope.hostScripts[path](require, module, module.exports);
    return module.exports;
  };
  return load;
}

/** Containers have their scripts at hand. Here they come from a server, and a busy browser may drop one. */
function fetchScript(read: (url: string) => void, url: string): void {
  for (let tries = 1; ; tries++) {
    try {
      read(`${url}?${tries}`);
      return;
    } catch (error) {
      if (tries === TRIES || (error as Error).name !== 'NetworkError') throw error;
    }
  }
}
