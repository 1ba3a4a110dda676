import type { Sprite } from './Sprite';

/** Classes whose own `dataSource` setter only narrows the type: they still show each field in the child of its name. */
const plain = new WeakSet<object>();

export function keepsBinding(type: { readonly prototype: object }): void {
  plain.add(type.prototype);
}

function overrides(sprite: Sprite): boolean {
  let prototype = Object.getPrototypeOf(sprite);
  while (!Object.hasOwn(prototype, 'dataSource')) prototype = Object.getPrototypeOf(prototype);
  return !plain.has(prototype);
}

/** Gives each field to the child of that name, unless the class shows its data by itself. */
export function bindData(sprite: Sprite, data: unknown): void {
  if (sprite.superSet || typeof data !== 'object' || data === null || overrides(sprite)) return;
  for (const child of sprite.children) {
    if (child.name && child.name in data) child.showValue((data as Record<string, unknown>)[child.name]);
  }
}
