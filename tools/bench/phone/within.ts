import { Notice } from '../../Notice';

/** Nothing may take for ever: the benchmark says what it waits for. */
export async function within<T>(seconds: number, what: string, step: Promise<T>): Promise<T> {
  let timer: NodeJS.Timeout | undefined;
  const late = new Promise<never>((_, fail) => {
    timer = setTimeout(() => fail(new Notice(`Waited ${seconds} s in vain: ${what}`)), seconds * 1000);
  });
  return Promise.race([step, late]).finally(() => clearTimeout(timer));
}
