import type { Sprite } from '#engine';

/** Places the visible members of a box one after another, whatever their order in the tree. */
export class ShownMembers {
  /** Where each stood when it was first seen: that decides the order for good. */
  private readonly _places = new WeakMap<Sprite, number>();
  private _begun = false;
  shown: readonly Sprite[] = [];

  constructor(private readonly _axis: 'x' | 'y') {}

  /** Answers how long they are together. */
  lay(children: readonly Sprite[], space: number): number {
    const axis = this._axis;
    const [size, scale, pivot] =
      axis === 'x' ? (['width', 'scaleX', 'pivotX'] as const) : (['height', 'scaleY', 'pivotY'] as const);
    for (const child of children) if (!this._places.has(child)) this._places.set(child, this._placeOf(child));
    this._begun = true;
    this.shown = children
      .filter((child) => child.visible && !child.name.startsWith('backGround'))
      .sort((a, b) => this._places.get(a)! - this._places.get(b)! || 0);
    let end = 0;
    for (const [i, child] of this.shown.entries()) {
      if (i) end += space;
      child[axis] = end + child[pivot] * child[scale];
      const { padding }: { readonly padding?: Sprite } = child.nodes;
      end += child[size] + (padding?.[size] ?? 0);
    }
    return end;
  }

  /** One that code adds later comes last, unless it was given a place. */
  private _placeOf(child: Sprite): number {
    return child.ui[this._axis] ?? (child[this._axis] || (this._begun ? Number.POSITIVE_INFINITY : 0));
  }
}
