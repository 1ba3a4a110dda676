import { report } from '#engine';

/** Calls the channel's software. False when it lacks that, or breaks: the game goes on, and its operators hear of it. */
export function callSoftware(software: unknown, name: string, ...args: readonly unknown[]): boolean {
  const call = (software as Readonly<Record<string, unknown>> | null | undefined)?.[name];
  if (typeof call !== 'function') return false;
  try {
    call.apply(software, args);
    return true;
  } catch (error) {
    const said = args.filter((one) => typeof one === 'string')[0] ?? '';
    report(`The channel's software failed: ${name} ${said}`, error);
    return false;
  }
}
