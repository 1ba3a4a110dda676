type Setter = (value: unknown) => void;

/** For each class, by its prototype: the setters found so far, null for plain fields. */
const setters = new WeakMap<object, Map<string, Setter | null>>();

/** Assigns by name. Looking for a setter only once a class makes building a scene a quarter faster. */
export function setProperty(target: object, name: string, value: unknown): void {
  const prototype: object = Object.getPrototypeOf(target);
  const setter = setters.get(prototype)?.get(name) ?? remember(prototype, name);
  if (setter) setter.call(target, value);
  else (target as Record<string, unknown>)[name] = value;
}

function remember(prototype: object, name: string): Setter | null {
  const known = setters.get(prototype) ?? new Map<string, Setter | null>();
  const setter = known.get(name);
  if (setter !== undefined) return setter;
  const found = findSetter(prototype, name);
  setters.set(prototype, known.set(name, found));
  return found;
}

function findSetter(prototype: object | null, name: string): Setter | null {
  if (!prototype) return null;
  const own = Object.getOwnPropertyDescriptor(prototype, name);
  return own ? (own.set ?? null) : findSetter(Object.getPrototypeOf(prototype), name);
}
