import type { ESTree } from 'rolldown/utils';
import { parseSync, Visitor } from 'rolldown/utils';

type Fn = ESTree.Function | ESTree.ArrowFunctionExpression;

interface Call {
  readonly name: string;
  /** Of this file or imported by name, not another object's method. */
  readonly isOwn: boolean;
  readonly args: readonly ESTree.Argument[];
  /** The functions around it, from the innermost on. */
  readonly within: readonly Fn[];
}

/** A constant, or a field of one, that holds numbers. */
export interface Numbers {
  readonly values: readonly number[];
  readonly end: number;
}

/** Which argument of a function is an id, and of which table. */
export interface Reader {
  readonly table: string;
  readonly index: number;
}

/** What a file's constants are used for. */
export class Source {
  /** Ids that a call gives as numbers, by where they end. */
  readonly given = new Map<number, { readonly id: number; readonly table: string }>();
  /** By name, fields as "texts.closed". */
  readonly numbers = new Map<string, Numbers>();
  /** The tables that names of this file, or of others, are looked up in. */
  readonly tables = new Map<string, Set<string>>();
  /** Functions that pass an argument on to a reader. */
  readonly readers = new Map<string, Reader>();
  readonly exported = new Set<string>();
  readonly imported = new Set<string>();
  private readonly _calls: Call[] = [];
  private readonly _names = new Map<ESTree.Node, string>();
  /** What the function of `list.map(…)` and the like goes through. */
  private readonly _lists = new Map<ESTree.Node, ESTree.Expression>();
  private readonly _variables = new Map<string, ESTree.Expression>();

  constructor(file: string, text: string) {
    const within: Fn[] = [];
    const enter = (fn: Fn): unknown => within.unshift(fn);
    const leave = (): unknown => within.shift();
    new Visitor({
      VariableDeclarator: ({ id, init }) => {
        if (id.type === 'Identifier' && init) this._declare(id.name, init);
      },
      MethodDefinition: ({ key, value }) => this._name(key, value),
      PropertyDefinition: ({ key, value }) => this._name(key, value),
      FunctionDeclaration: enter,
      'FunctionDeclaration:exit': leave,
      FunctionExpression: enter,
      'FunctionExpression:exit': leave,
      ArrowFunctionExpression: enter,
      'ArrowFunctionExpression:exit': leave,
      CallExpression: ({ callee, arguments: args }) => {
        const name = nameOf(callee);
        if (callee.type === 'MemberExpression' && /^(map|flatMap|forEach)$/.test(name) && args[0])
          this._lists.set(args[0], callee.object);
        const isOwn = callee.type !== 'MemberExpression' || callee.object.type === 'ThisExpression';
        if (name) this._calls.push({ name, isOwn, args, within: [...within] });
      },
      ImportSpecifier: ({ local }) => this.imported.add(local.name),
      ExportNamedDeclaration: ({ declaration }) => {
        if (declaration?.type === 'FunctionDeclaration') this.exported.add(declaration.id?.name ?? '');
        if (declaration?.type !== 'VariableDeclaration') return;
        for (const { id } of declaration.declarations) if (id.type === 'Identifier') this.exported.add(id.name);
      },
    }).visit(parseSync(file, text).program);
  }

  /** Finds what is looked up by these readers, by the file's own functions that call them, and by those that others offer. */
  follow(readers: ReadonlyMap<string, Reader>, offered: ReadonlyMap<string, Reader> = new Map()): void {
    let known = -1;
    while (known !== this.readers.size) {
      known = this.readers.size;
      for (const { name, isOwn, args, within } of this._calls) {
        const own = isOwn ? (this.readers.get(name) ?? (this.imported.has(name) ? offered.get(name) : null)) : null;
        const reader = own ?? readers.get(name);
        const id = reader && args[reader.index];
        if (!id || id.type === 'SpreadElement') continue;
        this._trace(id, reader.table, within);
        this._gather(id, reader.table);
      }
    }
  }

  private _declare(name: string, init: ESTree.Expression): void {
    const value = bare(init);
    const values = numbersOf(value);
    if (values) this.numbers.set(name, { values, end: value.end });
    else if (value.type === 'ObjectExpression') {
      for (const field of value.properties) {
        const own = field.type === 'Property' && numbersOf(field.value);
        if (own)
          this.numbers.set(`${name}.${keyOf(field.key) || field.key.start}`, { values: own, end: field.value.end });
      }
    } else if (/Function/.test(value.type)) this._names.set(value, name);
    else this._variables.set(name, value);
  }

  private _name(key: ESTree.Node, value: ESTree.Node | null): void {
    if (value) this._names.set(value, keyOf(key));
  }

  private _gather(node: ESTree.Expression, table: string): void {
    if (node.type === 'ConditionalExpression') {
      this._gather(node.consequent, table);
      this._gather(node.alternate, table);
    } else if (node.type === 'Literal' && typeof node.value === 'number')
      this.given.set(node.end, { id: node.value, table });
  }

  private _trace(node: ESTree.Expression, table: string, within: readonly Fn[], steps = 8): void {
    const next = (...parts: ESTree.Expression[]): void => {
      if (steps) for (const part of parts) this._trace(part, table, within, steps - 1);
    };
    const id = bare(node);
    if (id.type === 'Identifier') {
      const owner = within.find(({ params }) => params.some((param) => paramOf(param) === id.name));
      if (!owner) {
        this._use(id.name, table);
        const variable = this._variables.get(id.name);
        if (variable) next(variable);
        return;
      }
      const name = this._names.get(owner);
      const index = owner.params.findIndex((param) => paramOf(param) === id.name);
      const list = this._lists.get(owner);
      if (list && !index) next(list);
      else if (name ?? (owner.type === 'FunctionDeclaration' && owner.id))
        this.readers.set(name ?? owner.id!.name, { table, index });
    } else if (id.type === 'MemberExpression' && id.object.type === 'Identifier') {
      if (!id.computed) this._use(`${id.object.name}.${nameOf(id)}`, table);
      else this._use(`${id.object.name}.*`, table);
      if (id.computed) next(id.object);
    } else if (id.type === 'MemberExpression' && id.computed) next(id.object);
    else if (id.type === 'ConditionalExpression') next(id.consequent, id.alternate);
    else if (id.type === 'LogicalExpression') next(id.left, id.right);
    else if (id.type === 'ArrayExpression')
      next(...id.elements.filter((each) => each !== null && each.type !== 'SpreadElement'));
  }

  private _use(name: string, table: string): void {
    this.tables.set(name, (this.tables.get(name) ?? new Set()).add(table));
  }
}

const keyOf = (key: ESTree.Node): string =>
  key.type === 'Identifier' || key.type === 'PrivateIdentifier' ? key.name : '';

const nameOf = (node: ESTree.Node): string =>
  node.type === 'MemberExpression' && !node.computed ? keyOf(node.property) : keyOf(node);

const paramOf = (param: ESTree.Node): string => keyOf(param.type === 'AssignmentPattern' ? param.left : param);

function bare(node: ESTree.Expression): ESTree.Expression {
  return node.type === 'TSAsExpression' ||
    node.type === 'TSNonNullExpression' ||
    node.type === 'ParenthesizedExpression'
    ? bare(node.expression)
    : node;
}

function numbersOf(node: ESTree.Expression): number[] | null {
  if (node.type === 'Literal') return typeof node.value === 'number' ? [node.value] : null;
  if (node.type !== 'ArrayExpression' || !node.elements.length) return null;
  const values = node.elements.flatMap((each) =>
    each?.type === 'Literal' && typeof each.value === 'number' ? [each.value] : [],
  );
  return values.length === node.elements.length ? values : null;
}
