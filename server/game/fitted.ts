import type { Message, MessageField, MessageType } from '#src/game/orv/netconnection/codec/MessageType';

/** The most that a field of this kind holds. Longer ones come as digits. */
const most: Readonly<Record<string, number>> = {
  int32: 2 ** 31 - 1,
  uint32: 2 ** 32 - 1,
  enum: 2 ** 31 - 1,
  int64: Number.MAX_SAFE_INTEGER,
  uint64: Number.MAX_SAFE_INTEGER,
};

/** The same message with each number brought to the nearest one that its field holds. */
export function fitted(type: MessageType, body: object): Message {
  const single = (field: MessageField, value: unknown): unknown => {
    if (field.message && value && typeof value === 'object') return fitted(field.message, value);
    const limit = most[field.kind];
    if (!limit || value === undefined || (typeof value === 'string' && field.kind.endsWith('64'))) return value;
    const least = field.kind.startsWith('u') ? 0 : -limit;
    return Math.min(limit, Math.max(least, Math.trunc(Number(value)) || 0));
  };
  const all = (field: MessageField, value: unknown): unknown => {
    if (Array.isArray(value)) return value.map((each) => single(field, each));
    if (!field.keys || !value) return single(field, value);
    return Object.fromEntries(Object.entries(value).map(([key, each]) => [key, single(field, each)]));
  };
  const known = type.fields.filter(({ name }) => name in body);
  return Object.fromEntries(known.map((field) => [field.name, all(field, (body as Message)[field.name])]));
}
