/** Why the service takes no order, in words for the player; '' when the reply is one. */
export function refusalOf(reply: unknown): string {
  const { code, msg, ...order } = (reply ?? {}) as Readonly<Record<string, unknown>>;
  return code && typeof msg === 'string' && !Object.keys(order).length ? msg : '';
}
