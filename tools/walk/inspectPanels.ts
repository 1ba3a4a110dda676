import { progress } from '../progress';
import { players } from '../room';
import type { Game } from './Game';
import type { Visitor } from './Visitor';

/** More faults than these are no chance. */
const MOST_DOUBTS = 20;

/** So many panels in a row are one player's, since neighbours share pictures. */
const ROW = 12;
/** Towards the end the rows are shorter, so that nobody is left with a long one. */
const ROWS = 24;

/** What seems wrong, by the names of the panels. */
type Doubts = ReadonlyMap<string, readonly string[]>;

/** Opens the panels one by one, several players at a time; gives the first of them back. */
export async function inspectPanels(
  game: Game,
  first: Visitor,
  names: readonly string[],
): Promise<{ visitor: Visitor; doubts: Doubts }> {
  const { findings } = game;
  const left = [...names];
  const doubts = new Map<string, readonly string[]>();
  const tell = progress(`Opening ${names.length} panels`, names.length);
  const visit = async (visitor: Visitor): Promise<Visitor> => {
    let row: string[] = [];
    while (row.length || left.length) {
      if (!row.length) row = left.splice(0, Math.min(ROW, Math.ceil(left.length / ROWS)));
      const name = row.shift()!;
      const { faults, isClean } = await inspect(visitor, name, game);
      if (faults?.length) doubts.set(name, faults);
      else if (faults) findings.add(name, faults);
      tell(names.length - left.length);
      if (isClean) continue;
      // Whoever can't come in again leaves the rest to others.
      left.unshift(...row.splice(0));
      await visitor.leave();
      visitor = await game.comeIn();
    }
    return visitor;
  };
  // To come in takes as long as ten panels.
  const others = Math.min(players, Math.ceil(left.length / 10)) - 1;
  /** The others do without someone whom a busy machine keeps waiting. */
  const tooLate = (error: unknown): void => {
    if (left.length) findings.print(`One player less: ${error instanceof Error ? error.message : error}`);
  };
  const helpers = Array.from({ length: others }, () =>
    game
      .comeIn()
      .then(visit)
      .then((visitor) => visitor.leave())
      .catch(tooLate),
  );
  const [visitor] = await Promise.all([visit(first), ...helpers]);
  return { visitor, doubts };
}

/**
 * A fault may come from what was open before, or from a busy machine: these panels open again, each alone for a new player, and only
 * what is wrong then counts.
 */
export async function inspectAgain(game: Game, doubts: Doubts): Promise<void> {
  const { findings } = game;
  for (const [name, before] of doubts) {
    if (doubts.size > MOST_DOUBTS) {
      findings.add(name, before);
      continue;
    }
    const visitor = await game.comeIn();
    const { faults } = await inspect(visitor, name, game, `${name}-again`);
    await visitor.leave();
    const now = faults ?? [];
    if (now.join() !== before.join())
      findings.print(`~ ${name}: ${before.join('; ')}\n  Alone: ${now.join('; ') || 'fine'}`);
    findings.add(name, now);
  }
}

/** What is wrong with a panel, from its opening to its closing: null when there is none. `isClean` says whether the page can go on. */
async function inspect(
  visitor: Visitor,
  name: string,
  { pictures, screens: [screen, ...others] }: Game,
  picture = name,
): Promise<{ faults: readonly string[] | null; isClean: boolean }> {
  try {
    await visitor.turn(screen);
    const faults = await visitor.call<string[] | null>('show', name);
    if (faults) await visitor.savePicture(picture + screen.suffix, pictures);
    for (const other of faults ? others : []) {
      await visitor.turn(other);
      await visitor.call('redraw');
      await visitor.savePicture(picture + other.suffix, pictures);
    }
    const open = await visitor.call<string[]>('hide');
    const complaints = visitor.takeComplaints();
    const all = [...(faults ?? []), ...complaints];
    return { faults: faults || all.length ? all : null, isClean: !open.length };
  } catch (error) {
    return { faults: [String(error), ...visitor.takeComplaints()], isClean: false };
  }
}
