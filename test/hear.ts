import { vi } from 'vitest';
import type { Receives } from '#netData';
import type { Role } from '#server/game/Role';

/** What the server tells a player from now on: the bodies of a command's messages, and the last of them. */
export function hear(role: Role) {
  const heard = vi.spyOn(role, 'send');
  // biome-ignore lint/suspicious/noExplicitAny: a test looks into messages of every kind.
  const all = (cmd: keyof Receives): any[] => heard.mock.calls.flatMap(([told, body]) => (told === cmd ? [body] : []));
  return { all, last: (cmd: keyof Receives) => all(cmd).at(-1) };
}
