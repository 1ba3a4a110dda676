/** What a host or a channel has put into the global scope before the game. */
export const globalOf = <T>(name: string): T | null =>
  (globalThis as unknown as Readonly<Record<string, T | undefined>>)[name] ?? null;
