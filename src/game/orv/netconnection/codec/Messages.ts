import protobuf from 'protobufjs';
import { single } from '#src/kelto/framework/single';
import { MessageType } from './MessageType';

/** The messages that the schemas describe. */
export class Messages {
  private readonly _root = new protobuf.Root();
  private readonly _types = new Map<string, MessageType | null>();
  private readonly _schemas = new Set<string>();

  /** Those that the client and its servers speak. */
  static getMe(): Messages {
    return single(Messages);
  }

  /** Texts of schema files, all at once: they refer to each other in any order. Those that it knows change nothing. */
  add(schemas: readonly string[]): void {
    const fresh = schemas.filter((schema) => !this._schemas.has(schema));
    if (!fresh.length) return;
    for (const schema of fresh) {
      protobuf.parse(schema, this._root, { keepCase: true });
      this._schemas.add(schema);
    }
    this._root.resolveAll();
    this._types.clear();
  }

  /** By its full name, "netData.pbPing"; null when no schema has it. */
  find(path: string): MessageType | null {
    let type = this._types.get(path);
    if (type === undefined) {
      const found = this._root.lookup(path, protobuf.Type);
      type = found ? MessageType.of(found as protobuf.Type) : null;
      this._types.set(path, type);
    }
    return type;
  }
}
