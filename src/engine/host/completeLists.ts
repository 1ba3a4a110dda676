type List = unknown[];

/** Of lists and of rows of numbers alike. */
const shared = {
  at(this: List, place: number) {
    const whole = Math.trunc(place) || 0;
    return this[whole < 0 ? this.length + whole : whole];
  },
  findLast(this: List, isIt: Parameters<List['findLastIndex']>[0], self?: unknown) {
    return this[lastPlace(this, isIt, self)];
  },
  findLastIndex(this: List, isIt: Parameters<List['findLastIndex']>[0], self?: unknown) {
    return lastPlace(this, isIt, self);
  },
  toReversed(this: List) {
    return this.slice().reverse();
  },
  toSorted(this: List, compare?: Parameters<List['sort']>[0]) {
    return this.slice().sort(compare);
  },
  with(this: List, place: number, value: unknown) {
    const whole = Math.trunc(place) || 0;
    const at = whole < 0 ? this.length + whole : whole;
    if (at < 0 || at >= this.length) throw new RangeError(`There is no place ${place}`);
    const copy = this.slice();
    copy[at] = value;
    return copy;
  },
};

const ofLists = {
  ...shared,
  toSpliced(this: List, ...change: Parameters<List['splice']>) {
    const copy = this.slice();
    copy.splice(...change);
    return copy;
  },
};

const { hasOwnProperty: isOwn } = Object.prototype;

const ofObjects = {
  hasOwn: (object: object, name: PropertyKey) => isOwn.call(object, name),
};

/** Adds what browsers of 2021 don't know yet. */
export function completeLists(): void {
  add(Array.prototype, ofLists);
  add(Object.getPrototypeOf(Uint8Array.prototype), shared);
  add(String.prototype, { at: shared.at });
  add(Object, ofObjects);
}

/** Loops over names don't meet them. */
function add(target: object, methods: object): void {
  for (const [name, value] of Object.entries(methods))
    if (!(name in target)) Object.defineProperty(target, name, { value, configurable: true, writable: true });
}

function lastPlace(list: List, isIt: Parameters<List['findLastIndex']>[0], self: unknown): number {
  let place = list.length - 1;
  while (place >= 0 && !isIt.call(self, list[place], place, list)) place--;
  return place;
}
