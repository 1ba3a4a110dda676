import protobuf from 'protobufjs';
import { blanks } from '#netData';

export type Message = Record<string, unknown>;

/** One field of a message. */
export interface MessageField {
  readonly id: number;
  readonly name: string;
  /** As the schemas write it; "enum" and "message" for those. */
  readonly kind: string;
  /** How a single value is written: the low three bits of its tag. */
  readonly wireType: number;
  readonly isList: boolean;
  /** The kind of the keys of a map. */
  readonly keys: MessageField | null;
  readonly message: MessageType | null;
}

const none = new Uint8Array(0);

/** What the schemas say of one message, as the codec needs it. */
export class MessageType {
  readonly fields: readonly MessageField[];
  readonly byId: readonly (MessageField | undefined)[];
  /** A message with every field at its default. */
  readonly create: () => Message;
  /** Completes each message of this type after it was read, wherever it stands. */
  decoded: ((message: Message) => void) | null = null;

  private constructor(type: protobuf.Type) {
    known.set(type, this);
    this.fields = type.fieldsArray.map((field) => toField(field.resolve()));
    const byId: (MessageField | undefined)[] = [];
    for (const field of this.fields) byId[field.id] = field;
    this.byId = byId;
    const blank = blanks[type.name];
    const names = blank ? Object.keys(blank()) : [];
    // The build knows the messages of its day: an object written out in code is made many times faster.
    this.create = this.fields.every(({ name }) => names.includes(name)) ? blank : () => this._createSlowly();
  }

  static of(type: protobuf.Type): MessageType {
    return known.get(type) ?? new MessageType(type);
  }

  private _createSlowly(): Message {
    const message: Message = {};
    for (const field of this.fields) message[field.name] = defaultOf(field);
    return message;
  }
}

const known = new WeakMap<protobuf.Type, MessageType>();

function toField(field: protobuf.Field): MessageField {
  const { id, name, repeated, resolvedType } = field;
  const message = resolvedType instanceof protobuf.Type ? MessageType.of(resolvedType) : null;
  const kind = message ? 'message' : resolvedType ? 'enum' : field.type;
  const keys = field instanceof protobuf.MapField ? singleField(field.keyType) : null;
  return { id, name, kind, wireType: wireTypeOf(kind), isList: repeated, keys, message };
}

function singleField(kind: string): MessageField {
  return { id: 1, name: 'key', kind, wireType: wireTypeOf(kind), isList: false, keys: null, message: null };
}

function wireTypeOf(kind: string): number {
  if (kind === 'enum') return 0;
  return kind === 'message' ? 2 : (protobuf.types.basic as Record<string, number>)[kind];
}

function defaultOf({ isList, keys, kind }: MessageField): unknown {
  if (isList) return [];
  if (keys) return {};
  if (kind === 'string') return '';
  if (kind === 'bytes') return none;
  if (kind === 'message') return null;
  return kind === 'bool' ? false : 0;
}
