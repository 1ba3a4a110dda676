import type { Handler } from './services';
import { makeServices } from './services';
import { makeSoftware } from './software';

/** Runs before a page of the game, which then offers what the same player has on a mini-game host. */

const scope = globalThis as unknown as {
  /** Who comes, and the launch settings that differ from those of pages. */
  readonly coming: { readonly account: string; readonly settings: object };
  [name: string]: unknown;
};
const { account, settings } = scope.coming;
const listeners = new Map<string, Handler>();
const ask = (): void => {};
const listen =
  (name: string) =>
  (handler: Handler): void =>
    void listeners.set(name, handler);
const restart = (): void => location.reload();
Object.assign(scope, makeSoftware(account, ask), { wx: makeServices({ answers: {}, ask, listen, restart }) });

const own: Readonly<Record<string, (...about: unknown[]) => unknown>> = { faces: () => document.fonts.size };

let args = {};
Object.defineProperty(scope, 'gameArgs', {
  get: () => args,
  set: (own: object) => {
    args = { ...own, ...settings };
  },
});

Object.assign(scope, {
  /** As containers offer it, from the script that lies beside the game. */
  ask: async (path: string, name: string, ...about: unknown[]) =>
    (path ? await import(new URL('js/walk.js', location.href).href) : own)[name](...about),
  type: (text: string) => {
    const field = document.querySelector('input')!;
    field.value = text;
    field.dispatchEvent(new Event('input'));
    field.blur();
  },
});
