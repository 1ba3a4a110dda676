import { cpus } from 'node:os';
import type { Visitor } from './Visitor';
import { Stuck } from './Visitor';

/** More faults than these are no chance. */
const MOST_DOUBTS = 20;

interface Options {
  readonly names: readonly string[];
  /** Somebody who is in the city. */
  readonly first: Visitor;
  /** Somebody else, in a page of their own. */
  readonly comeIn: () => Promise<Visitor>;
  /** Hears each name once; without faults it is fine. */
  readonly tell: (name: string, faults: readonly string[]) => void;
}

/**
 * Opens the panels one by one, several players at a time. A fault may come from what was open before or from a busy machine: these
 * panels open again, each alone for a new player, and only what is wrong then counts.
 */
export async function inspectPanels({ names, first, comeIn, tell }: Options): Promise<void> {
  const left = [...names];
  const doubts = new Map<string, readonly string[]>();
  const visit = async (visitor: Visitor): Promise<void> => {
    for (let name = left.shift(); name; name = left.shift()) {
      const { faults, isClean } = await inspect(visitor, name);
      if (faults?.length) doubts.set(name, faults);
      else if (faults) tell(name, faults);
      if (isClean || !left.length) continue;
      await visitor.leave();
      visitor = await comeIn();
    }
    await visitor.leave();
  };
  // Drawing without a graphics card takes each of them two cores.
  const others = Math.min(Math.ceil(cpus().length / 2), Math.ceil(left.length / 10)) - 1;
  /** The others do without someone whom a busy machine keeps waiting. */
  const tooLate = (error: unknown): void => {
    if (left.length) console.log(`One player less: ${error instanceof Error ? error.message : error}`);
  };
  await Promise.all([visit(first), ...Array.from({ length: others }, () => comeIn().then(visit, tooLate))]);
  for (const [name, faults] of doubts) tell(name, doubts.size > MOST_DOUBTS ? faults : await again(name, faults));

  async function again(name: string, before: readonly string[]): Promise<readonly string[]> {
    const visitor = await comeIn();
    const { faults } = await inspect(visitor, name, `${name}-again`);
    await visitor.leave();
    const now = faults ?? [];
    if (now.join() !== before.join())
      console.log(`~ ${name}: ${before.join('; ')}\n  Alone: ${now.join('; ') || 'fine'}`);
    return now;
  }
}

/** What is wrong with a panel, from its opening to its closing: null when there is none. `isClean` says whether the page can go on. */
async function inspect(
  visitor: Visitor,
  name: string,
  picture = name,
): Promise<{ faults: readonly string[] | null; isClean: boolean }> {
  try {
    const faults = await visitor.call<string[] | null>('show', name);
    if (faults) await visitor.photograph(picture);
    const open = await visitor.call<string[]>('hide');
    const complaints = visitor.takeComplaints();
    const all = [...(faults ?? []), ...complaints];
    return { faults: faults || all.length ? all : null, isClean: !open.length };
  } catch (error) {
    return { faults: [String(error), ...visitor.takeComplaints()], isClean: !(error instanceof Stuck) };
  }
}
