import type { Message, MessageType } from '../codec/MessageType';

const secret = new Set(['szPassMd5Str', 'checkParam', 'extstr', 'logintoken', 'token', 'tokencheck']);
const found = new WeakMap<MessageType, readonly string[]>();

/** The body for logs and reports: what opens an account is left out. */
export function withoutSecrets(type: MessageType, body: unknown): unknown {
  let names = found.get(type);
  if (!names) {
    names = type.fields.map(({ name }) => name).filter((name) => secret.has(name));
    found.set(type, names);
  }
  if (!names.length || !body) return body;
  const shown: Message = { ...(body as Message) };
  for (const name of names) if (shown[name]) shown[name] = '***';
  return shown;
}
