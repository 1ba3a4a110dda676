import { NO_ORDER } from './orderFailed';

const TAKEN = 200;

/** Why the service takes no order, in words for the player; '' when the reply brings more than a code and a text, and so is one. */
export function refusalOf(reply: unknown): string {
  const { code, msg, ...order } = (reply ?? {}) as Readonly<Record<string, unknown>>;
  const fields = Object.values(order);
  if (code === TAKEN ? fields.length : fields.some(holdsAnything)) return '';
  return typeof msg === 'string' && msg ? msg : NO_ORDER;
}

/** Services send their usual fields empty when they refuse. */
const holdsAnything = (field: unknown): boolean =>
  typeof field === 'object' ? Object.values(field ?? {}).some(holdsAnything) : field !== undefined && field !== '';
