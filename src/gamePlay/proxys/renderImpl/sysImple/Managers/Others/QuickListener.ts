import { single } from '#src/kelto/framework/single';

type Heard<T> = (body: T) => void;
/** By name: what was registered, and the same bound to its owner. */
type Table = Map<string, Map<Heard<never>, Heard<never>>>;

/** Light notices and calls that go round the leaders. */
export class QuickListener {
  private readonly _notices: Table = new Map();
  private readonly _calls: Table = new Map();

  static getMe(): QuickListener {
    return single(QuickListener);
  }

  /** The same function counts once under a name, with its first owner. */
  registerNotice<T>(name: string, fun: Heard<T>, scope: object): void {
    add(this._notices, name, fun, scope);
  }
  registerCall<T>(name: string, fun: Heard<T>, scope: object): void {
    add(this._calls, name, fun, scope);
  }

  unregisterNotice<T>(name: string, fun: Heard<T>): void {
    this._notices.get(name)?.delete(fun);
  }
  unregisterCall<T>(name: string, fun: Heard<T>): void {
    this._calls.get(name)?.delete(fun);
  }

  exeNotice(name: string, body: unknown, directCall = false): void {
    const table = directCall ? this._calls : this._notices;
    for (const fun of [...(table.get(name)?.values() ?? [])]) fun(body as never);
  }
}

function add<T>(table: Table, name: string, fun: Heard<T>, scope: object): void {
  const heard = table.get(name) ?? new Map<Heard<never>, Heard<never>>();
  table.set(name, heard);
  if (!heard.has(fun)) heard.set(fun, fun.bind(scope));
}
