/** What a host or a channel has put into the global scope before the game. */
export function globalOf<T>(name: string): T | null {
  const scope = globalThis as unknown as Readonly<Record<string, T | undefined>>;
  // Some mini-game hosts have a scope of their own for it.
  return scope[name] ?? (scope.GameGlobal as typeof scope | undefined)?.[name] ?? null;
}
