import { Box, timer } from '#engine';
import { settle } from '#src/game/orv/render/settle';
import { getCurrencyStr } from '#src/game/orv/render/sysTools/utils/numberWords';
import { setVisible } from '#src/game/orv/render/sysTools/utils/ui/setByName';
import type { AnyCard } from '../card/cardBase/Card';

/** One line-up of a series. */
export interface Hand {
  /** Whose it is, where several fight side by side. */
  readonly owner?: string;
  readonly power: number;
  readonly heroes: readonly AnyCard[];
  /** So many covered cards stand for heroes that aren't shown. */
  readonly hidden?: number;
}

/** One fight of a series: two line-ups, and who has won. */
export interface Bout {
  /** From 1; 0 for one that stands alone. */
  readonly number: number;
  readonly mine: Hand;
  readonly theirs: Hand;
  /** Null before the fight. */
  readonly win: boolean | null;
}

const ORDINALS = ['对', '一', '二', '三', '四', '五', '六', '七', '八', '九'];
/** Where the left hand ends. */
const MIDDLE = 294;
const CARD = 66;
/** From one card to the next: they overlap. */
const STEP = 44;
const COVERED = '？？？';
/** How large a seal is when it comes down. */
const STAMP = 1.7;

/** Shows a fight of a series before and after it. */
export class BoutCell extends Box<Bout> {
  override set dataSource(bout: Bout) {
    super.dataSource = bout;
    if (!bout) return;
    const { mine, number, theirs, win } = bout;
    this._deal('Mine', mine, win === false);
    this._deal('Theirs', theirs, win === true);
    const seals = { imgWon: win === true, imgLost: win === false };
    setVisible(this.nodes, seals);
    this.nodes.labNumber.text = win === null ? (ORDINALS[number] ?? `${number}`) : '';
  }

  /** Who has won is sealed after so many ms. */
  seal(after: number): void {
    for (const seal of [this.nodes.imgWon, this.nodes.imgLost]) {
      seal.alpha = 0;
      timer.once(after, seal, () => {
        seal.alpha = 1;
        settle(seal, STAMP, 0);
      });
    }
  }

  private _deal(side: 'Mine' | 'Theirs', { heroes, hidden = 0, owner, power }: Hand, isBeaten: boolean): void {
    const list = this.nodes[`list${side}`];
    const cards = hidden ? Array.from({ length: hidden }, () => ({ isCovered: true })) : heroes;
    list.array = [...cards];
    // Both hands begin at the middle.
    if (side === 'Mine') list.x = MIDDLE - CARD - STEP * (cards.length - 1);
    list.gray = isBeaten;
    const force = hidden ? COVERED : getCurrencyStr(power);
    this.nodes[`labPower${side}`].text = owner ? `${owner} ${force}` : force;
  }
}
