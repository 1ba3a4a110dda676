/** What a hero could wear, seat by seat. */
interface Wardrobe<W> {
  readonly worn: readonly (W | null)[];
  /** What the bag holds for each seat, the best first; nothing for closed ones. */
  readonly free: readonly (readonly W[])[];
  /** Seats of a kind take the same things. */
  readonly kindOf: (seat: number) => unknown;
  readonly idOf: (thing: W) => unknown;
  /** Things of a suit count more together; 0 is none. */
  readonly suitOf: (thing: W) => number;
  /** What things are worth together, by seat. */
  readonly worthOf: (outfit: readonly (W | null)[]) => number;
}

type Outfit<W> = readonly (W | null)[];

/** Choices that are looked at for a seat: the best ones of each suit are always among them. */
const MOST = 16;
const SUITS = 6;
/** Combat power is shown in whole points. */
const POINT = 1;

/**
 * The outfit that is worth most: never less than the one worn, which it gives back if nothing is better. What is worn
 * already stays in its seat.
 */
export function bestOutfit<W>(wardrobe: Wardrobe<W>): Outfit<W> {
  const { free, idOf, kindOf, worn } = wardrobe;
  const alike = (a: W | null, b: W | null): boolean => a === b || (!!a && !!b && idOf(a) === idOf(b));
  const isMany = free.some((things) => things.length > MOST);
  let best = betterOutfit(wardrobe, alike);
  // Once the leading ones are worn, others have their turn.
  for (let before = worn; isMany && best !== before; ) {
    before = best;
    const rest = free.map((things) => things.filter((thing) => !before.some((each) => alike(each, thing))));
    best = betterOutfit({ ...wardrobe, worn: before, free: rest }, alike);
  }
  return best === worn ? worn : settled(best, worn, kindOf, alike);
}

function betterOutfit<W>(
  { free, kindOf, suitOf, worn, worthOf }: Wardrobe<W>,
  alike: (a: W | null, b: W | null) => boolean,
): Outfit<W> {
  if (!free.some((things) => things.length)) return worn;
  const pools = worn.map((_, seat) => {
    if (!free[seat].length) return [];
    const seats = worn.flatMap((_thing, other) => (kindOf(other) === kindOf(seat) ? other : []));
    return [...seats.flatMap((other) => worn[other] ?? []), ...leading(free[seat], suitOf, seats.length)];
  });
  const isFree = (thing: W, outfit: Outfit<W>, seat: number): boolean =>
    !outfit.some((other, at) => at !== seat && kindOf(at) === kindOf(seat) && alike(other, thing));

  /** Goes on as long as another thing in any seat makes it better. */
  const climb = (from: Outfit<W>): { readonly outfit: Outfit<W>; readonly worth: number } => {
    let outfit = from;
    let worth = worthOf(from);
    for (let isHigher = true; isHigher; ) {
      isHigher = false;
      for (const [seat, pool] of pools.entries())
        for (const thing of pool) {
          if (alike(outfit[seat], thing) || !isFree(thing, outfit, seat)) continue;
          const next = outfit.with(seat, thing);
          const more = worthOf(next);
          if (more < worth + POINT) continue;
          outfit = next;
          worth = more;
          isHigher = true;
        }
    }
    return { outfit, worth };
  };

  /** As much of a suit as there is. */
  const dressedIn = (suit: number): Outfit<W> =>
    worn.reduce<Outfit<W>>((outfit, _, seat) => {
      const thing = pools[seat].find((each) => suitOf(each) === suit && isFree(each, outfit, seat));
      return thing ? outfit.with(seat, thing) : outfit;
    }, worn);
  const suits = new Map<number, number>();
  for (const pool of pools)
    for (const suit of new Set(pool.map(suitOf))) if (suit) suits.set(suit, (suits.get(suit) ?? 0) + 1);
  const several = [...suits].filter(([, seats]) => seats > 1).sort(([, a], [, b]) => b - a);

  const before = worthOf(worn);
  const found = [worn, ...several.slice(0, SUITS).map(([suit]) => dressedIn(suit))].map(climb);
  const best = found.reduce((a, b) => (b.worth >= a.worth + POINT ? b : a));
  return best.worth < before + POINT ? worn : best.outfit;
}

/** Of each suit as many as there are seats for them, then the next ones. */
function leading<W>(things: readonly W[], suitOf: (thing: W) => number, seats: number): W[] {
  const counts = new Map<number, number>();
  const first = things.filter((thing) => {
    const suit = suitOf(thing);
    counts.set(suit, (counts.get(suit) ?? 0) + 1);
    return counts.get(suit)! <= seats;
  });
  return [...first, ...things.filter((thing) => !first.includes(thing)).slice(0, Math.max(0, MOST - first.length))];
}

/** The same things, those that are worn already in the seats where they are. */
function settled<W>(
  outfit: Outfit<W>,
  worn: Outfit<W>,
  kindOf: (seat: number) => unknown,
  alike: (a: W | null, b: W | null) => boolean,
): Outfit<W> {
  const seats = [...outfit];
  for (const [home, thing] of worn.entries()) {
    const at = seats.findIndex((each, seat) => !!thing && kindOf(seat) === kindOf(home) && alike(each, thing));
    if (at >= 0 && at !== home) [seats[home], seats[at]] = [seats[at], seats[home]];
  }
  return seats;
}
