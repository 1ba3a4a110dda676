const seen = new WeakSet<object>();

/**
 * A subclass may override a setter alone, or a getter alone: JavaScript would then lose the inherited other half.
 * Gives it back, once for each class.
 */
export function completeAccessors(type: { readonly prototype: object }): void {
  if (seen.has(type)) return;
  const parent = Object.getPrototypeOf(type);
  if (typeof parent !== 'function' || !parent.prototype) return;
  completeAccessors(parent);
  seen.add(type);
  for (const [name, own] of Object.entries(Object.getOwnPropertyDescriptors(type.prototype))) {
    if (!own.get === !own.set) continue;
    const { get, set } = inherited(parent.prototype, name) ?? {};
    Object.defineProperty(type.prototype, name, { ...own, get: own.get ?? get, set: own.set ?? set });
  }
}

function inherited(prototype: object | null, name: string): PropertyDescriptor | undefined {
  if (!prototype) return undefined;
  return Object.getOwnPropertyDescriptor(prototype, name) ?? inherited(Object.getPrototypeOf(prototype), name);
}
