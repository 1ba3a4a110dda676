import { NO_ORDER } from './orderFailed';

/** Why the service takes no order, in words for the player; '' when the reply says more than a code and a text, and so is one. */
export function refusalOf(reply: unknown): string {
  const { code: _, msg, ...order } = (reply ?? {}) as Readonly<Record<string, unknown>>;
  if (Object.keys(order).length) return '';
  return typeof msg === 'string' && msg ? msg : NO_ORDER;
}
