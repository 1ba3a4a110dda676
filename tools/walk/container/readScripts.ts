export type Exports = Record<string, (...args: never[]) => unknown>;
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
    read(`${folder}scripts/${path}`);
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
