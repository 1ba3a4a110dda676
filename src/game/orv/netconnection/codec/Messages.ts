import protobuf from 'protobufjs';
import { single } from '#src/kelto/framework/single';
import { MessageType } from './MessageType';

/** A message that holds no other: all but a few are so. */
const FLAT = /^message (\w+) \{\n([^{}]*\n)?\}$/gm;
const HEAD = /\bsyntax\s*=\s*"\w+";|\bpackage\s+[\w.]+;/g;

/** The messages that the schemas describe. There are many, and a player meets few: each is read when it is first asked for. */
export class Messages {
  private readonly _root = new protobuf.Root();
  private readonly _types = new Map<string, MessageType | null>();
  private readonly _schemas = new Set<string>();
  /** Schemas of one message each, by its name. */
  private readonly _unread = new Map<string, string>();

  /** Those that the client and its servers speak. */
  static getMe(): Messages {
    return single(Messages);
  }

  /** Texts of schema files, all at once: they refer to each other in any order. Those that it knows change nothing. */
  add(schemas: readonly string[]): void {
    const fresh = schemas.filter((schema) => !this._schemas.has(schema));
    if (!fresh.length) return;
    const others = fresh.map((schema) => {
      this._schemas.add(schema);
      const head = (schema.match(HEAD) ?? []).join('\n');
      return schema.replace(FLAT, (message, name) => {
        if (this._unread.has(name)) return message;
        this._unread.set(name, `${head}\n${message}`);
        return '';
      });
    });
    for (const schema of others) this._read(schema);
    this._types.clear();
  }

  /** By its full name, "netData.pbPing"; null when no schema has it. */
  find(path: string): MessageType | null {
    let type = this._types.get(path);
    if (type === undefined) {
      this._readNamed(path.slice(path.lastIndexOf('.') + 1));
      this._root.resolveAll();
      const found = this._root.lookup(path, protobuf.Type);
      type = found ? MessageType.of(found as protobuf.Type) : null;
      this._types.set(path, type);
    }
    return type;
  }

  /** With all that it names. */
  private _read(schema: string): void {
    protobuf.parse(schema, this._root, { keepCase: true });
    for (const [word] of schema.matchAll(/\w+/g)) this._readNamed(word);
  }

  private _readNamed(name: string): void {
    const schema = this._unread.get(name);
    if (schema === undefined) return;
    this._unread.delete(name);
    this._read(schema);
  }
}
