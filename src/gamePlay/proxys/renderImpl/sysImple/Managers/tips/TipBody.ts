import type { Sprite } from '#engine';
import { create, Panel } from '#engine';

const OPERATIONS = 'boxOper';

/** Lays the sections of a tip below each other. Where these are too high for the screen, those between its head and its buttons scroll. */
export class TipBody {
  private readonly _body = create(Panel, { name: 'body', scroll: 'vertical' });

  /** Where the sections stand in the scene. */
  private readonly _places: ReadonlyMap<Sprite, number>;

  constructor(private readonly _tip: Sprite) {
    this._places = new Map(_tip.children.map((section) => [section, section.y]));
  }

  isOf(tip: Sprite): boolean {
    return this._tip === tip;
  }

  /** From top to bottom. */
  get sections(): readonly Sprite[] {
    const { _places } = this;
    return this._all.toSorted((a, b) => (_places.get(a) ?? 0) - (_places.get(b) ?? 0));
  }

  private get _all(): readonly Sprite[] {
    return [...this._tip.children, ...this._body.children].filter((child) => child !== this._body);
  }

  /** Back to its beginning. */
  rewind(): void {
    this._body.rewind();
  }

  /** Gives where the last one ends: `room` at most. */
  lay(sections: readonly Sprite[], room: number): number {
    const { _body, _tip } = this;
    const length = heightOf(sections);
    const over = length - room;
    const held = over > 0 ? sections.slice(1, sections.at(-1)?.name === OPERATIONS ? -1 : undefined) : [];
    for (const section of this._all) {
      const home = held.includes(section) ? _body : _tip;
      if (section.parent !== home) home.addChild(section);
    }
    if (held.length) Object.assign(_tip.addChild(_body), { width: _tip.width, height: heightOf(held) - over });
    else _body.removeSelf();
    stack(held, 0);
    const rest = sections.flatMap((section) => (section === held[0] ? _body : held.includes(section) ? [] : section));
    return stack(rest, 0);
  }
}

/** A section may ask for room below it. */
const lengthOf = ({ height, nodes }: Sprite): number =>
  height + ((nodes as { readonly padding?: Sprite }).padding?.height ?? 0);

const heightOf = (sections: readonly Sprite[]): number => sections.reduce((sum, each) => sum + lengthOf(each), 0);

function stack(sections: readonly Sprite[], top: number): number {
  let bottom = top;
  for (const section of sections) {
    section.y = bottom;
    bottom += lengthOf(section);
  }
  return bottom;
}
