import type { Class } from '#engine';
import { Sprite } from '#engine';
import { Framework } from '#src/kelto/framework/Framework';

/** What a view keeps under a name that only a table or a counter tells; `view.name` is for all others. */
export function nodeOf(view: Sprite | null | undefined, name: string): Sprite | null;
export function nodeOf<T extends Sprite>(view: Sprite | null | undefined, name: string, type: Class<T>): T | null;
export function nodeOf(view: Sprite | null | undefined, name: string, type: Class<Sprite> = Sprite): Sprite | null {
  const node = (view as Readonly<Record<string, unknown>> | null | undefined)?.[name];
  return node instanceof type ? node : null;
}

/** The nearest node of that name: children first, then theirs. With a type, only one of that class. */
export function getFirstChildByName(ctn: Sprite | null, name: string): Sprite | null;
export function getFirstChildByName<T extends Sprite>(ctn: Sprite | null, name: string, type: Class<T>): T | null;
export function getFirstChildByName(ctn: Sprite | null, name: string, type: Class<Sprite> = Sprite): Sprite | null {
  if (!ctn && Framework.getMe().isDebug) console.trace('getFirstChildByName ctn is null');
  let level = ctn?.children ?? [];
  while (level.length) {
    const found = level.find((node) => node.name === name && node instanceof type);
    if (found) return found;
    level = level.flatMap((node) => node.children);
  }
  return null;
}

/** Each node before those inside it. */
function* below(ctn: Sprite, recursive: boolean): Generator<Sprite> {
  for (const child of ctn.children) {
    yield child;
    if (recursive) yield* below(child, true);
  }
}

export function getChildMatchName(ctn: Sprite, name: string | RegExp, recursive = true): Sprite[] {
  return [...below(ctn, recursive)].filter((node) => node.name.search(name) >= 0);
}

/** The nodes called "item1", "item2" …, whose `tag` then is their number. */
export function getChildPrefixName(ctn: Sprite, prefixName: string, recursive = true, sort = true): Sprite[] {
  const found: { node: Sprite; number: number }[] = [];
  for (const node of below(ctn, recursive)) {
    const digits = node.name.startsWith(prefixName) && node.name.slice(prefixName.length).match(/^\d+/);
    if (!digits) continue;
    const number = Number(digits[0]);
    node.tag = number;
    found.push({ node, number });
  }
  if (sort) found.sort((a, b) => a.number - b.number);
  return found.map(({ node }) => node);
}

/** Shows one of them by its place in their order; the place behind the last one hides them all. */
export function showChildPrefixName(ctn: Sprite | null, prefixName: string, index: number): boolean {
  if (!ctn || index < 0) return false;
  const nodes = getChildPrefixName(ctn, prefixName);
  if (index > nodes.length) return false;
  for (const [i, node] of nodes.entries()) node.visible = i === index;
  return index < nodes.length;
}

/** Shows those whose property holds the value: a part of a text, or an entry of a list. */
export function showChildPrefixNameByKey(
  ctn: Sprite | null,
  prefixName: string,
  value: string | number | null,
  key: string,
): boolean {
  if (!ctn || !value) return false;
  let isAnyShown = false;
  for (const node of getChildPrefixName(ctn, prefixName)) {
    const held = (node as unknown as Record<string, unknown>)[key];
    node.visible = Array.isArray(held) ? held.includes(value) : `${held ?? ''}`.includes(`${value}`);
    isAnyShown ||= node.visible;
  }
  return isAnyShown;
}
