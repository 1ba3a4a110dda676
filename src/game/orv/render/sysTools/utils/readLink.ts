/**
 * Game actions that a link in a text may run: shared records, replays, requests for help.
 * Links come from other players too, so a feature adds only what spends nothing and sends nothing by itself.
 */
export const linkActions = new Set([1, 100, 101, 102, 148]);

interface TextLink {
  readonly action: number;
  readonly value: string;
}

/** What a link target, "action?value", asks for; null when texts may not ask for it. */
export function readLink(target: string): TextLink | null {
  const [, action, value = ''] = /^(\d{1,6})(?:\?(.*))?$/s.exec(target) ?? [];
  return linkActions.has(Number(action)) ? { action: Number(action), value } : null;
}
