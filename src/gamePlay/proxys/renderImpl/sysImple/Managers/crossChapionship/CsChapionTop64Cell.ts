/*
 * Draws one pairing of the bracket: names, faces and, once it is decided, the winner's head.
 * Setting dataSource does all of it, and a press goes back to the bracket, which asks for the
 * details.
 */
import type { CsChapionTop64 } from '#game';
import { NetUtils, shownSide, VersusBox } from '#game';
import type { stCrsChampionGroupInfo } from '#netData';

export interface Versus {
  /** Null until it is drawn. */
  readonly pairing: stCrsChampionGroupInfo | null;
  readonly bracket: CsChapionTop64;
}

/**
 * Lies past both sides, 0 and 1, so looking up the winner by it finds nobody.
 */
const OPEN = 2;

/** Two who meet in a bracket between servers. */
export class CsChapionTop64Cell extends VersusBox<Versus> {
  protected override readonly player = 'imgPlayer';

  override set dataSource(versus: Versus | null) {
    super.dataSource = versus;
    // Null ends here, after the base class has taken it.
    if (!versus) return;
    const { bracket, pairing } = versus;
    const winside = this.winsideOf(versus);
    const faceOf = (side: 'leftSide' | 'rightSide'): string => {
      const who = pairing?.[side];
      return who ? shownSide(who).face : '';
    };
    const names = [this._nameOf(pairing, 'leftSide'), this._nameOf(pairing, 'rightSide')] as const;
    this.render(names, winside, [faceOf('leftSide'), faceOf('rightSide')]);
    // With 0 the left side wins, with 1 the right; 2 gives undefined, and so no face for the head.
    const winner = [pairing?.leftSide, pairing?.rightSide][winside];
    this.renderHead(!bracket.isTop64, winner ? shownSide(winner).face : null);
  }

  protected winsideOf({ pairing }: Versus): number {
    return pairing?.winside ?? OPEN;
  }

  protected look({ bracket, pairing }: Versus): void {
    if (pairing) bracket.lookAt(Number(pairing.battleTmpId));
  }

  /** A robot without a record keeps the name that stands there. */
  private _nameOf(pairing: Versus['pairing'], side: 'leftSide' | 'rightSide'): string | null {
    const who = pairing?.[side];
    // An empty side clears the name, unlike the null below.
    if (!who) return '';
    const { name } = shownSide(who);
    if (name) return name;
    NetUtils.submitErrorInfo(`CsChapionTop64Cell.dataSource 错误日志:\n[value.${side}]${JSON.stringify(who)}`);
    return null;
  }
}
