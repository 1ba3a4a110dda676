import { report } from '../core/report';
import { globalOf } from './globalOf';

type Call = (...args: readonly unknown[]) => unknown;
/** `complete` follows either of the others. */
type Answers = Readonly<Partial<Record<'success' | 'fail' | 'complete', Call>>>;

/**
 * The calls of a host, or of a channel's software, as the game can count on them: one that breaks has failed, only the
 * first answer holds, and there is something in each. What tells by an error alone needs the software itself.
 */
export function reliable<T extends object>(software: T | null | undefined): T {
  return new Proxy({} as T, {
    get(_, name) {
      const call = (software as Readonly<Record<PropertyKey, unknown>> | null | undefined)?.[name];
      if (typeof call !== 'function') return call;
      return (...args: readonly unknown[]) => ask(software, call as Call, String(name), args.map(heard));
    },
  });
}

/** The same of what a host has made; null when it has made nothing. */
export const reliableOrNull = <T extends object>(made: T | null | undefined): T | null =>
  made ? reliable(made) : null;

/** One of the global scope; null where there is none. */
export const reliableOf = <T extends object>(name: string): T | null => reliableOrNull(globalOf<T>(name));

function ask(software: unknown, call: Call, name: string, args: unknown[]): unknown {
  try {
    return call.apply(software, args);
  } catch (error) {
    report(`The host failed: ${name}`, error);
    for (const answers of args as readonly (Answers | undefined)[]) {
      answers?.fail?.({ errMsg: `${error}` });
      answers?.complete?.();
    }
    return undefined;
  }
}

/** What the software gets in place of the game's own functions. */
function heard(arg: unknown): unknown {
  if (typeof arg === 'function') return filled(arg as Call);
  const { success, fail, complete } = (arg ?? {}) as Answers;
  if (!success && !fail && !complete) return arg;
  let isAnswered = false;
  const first = (hear: Call | undefined) => (said: unknown) => {
    if (isAnswered) return;
    isAnswered = true;
    hear?.(said ?? {});
  };
  return {
    ...(arg as object),
    success: first(success),
    fail: first(fail),
    ...(complete && { complete: filled(complete) }),
  };
}

const filled =
  (hear: Call): Call =>
  (said, ...more) =>
    hear(said ?? {}, ...more);
