/*
 * Compares the chosen hero's scores with those the day asks for and lists the areas by what is
 * lacking; the other tab shows ways with their texts instead. Opening picks the heroes and the
 * chosen one first, since _render reads both. After that a tab, another hero or the followed event
 * only draws again, with the same heroes. Single scores can be asked for without the window.
 */
import type { Card } from '#game';
import { CardTool, GameAction, ManagerBase, TplTable } from '#game';
import { bianqiang1UI } from '#views';
import { BeStrongTpl } from './BeStrongTpl';
import { BeStrongType, getStarScore, scoreOf } from './heroScores';
import { ScoreTpl } from './ScoreTpl';

/** What the rows of the table describe. */
const Row = { AREA: 1, WAY: 2, WORD: 3 } as const;
/** Heroes to choose from. */
const MOST = 12;

/** Tells how strong a hero is for the age of the server, and what would help. */
export class BeStrongManager extends ManagerBase<bianqiang1UI> {
  /**
   * Filled on opening alone, so the order stays put while the window is open, even if combat power
   * changes.
   */
  private _heroes: readonly Card[] = [];
  /** Whose advice the player reads: it waits while they follow it. */
  private _hero = 0;

  constructor() {
    super(bianqiang1UI);
  }

  protected override initManager(): void {
    // Each day asks for more.
    this.followOpen({ '28.29': this._render });
  }

  /**
   * Gives 0 for a card that isn't found, the same as for a score of 0.
   */
  getScoreByType(cardOnlyId: number, type: number): number {
    const card = CardTool.getCard(cardOnlyId);
    return card ? scoreOf(card, type) : 0;
  }

  getStarScore(cardOnlyId: number): number {
    const card = CardTool.getCard(cardOnlyId);
    return card ? getStarScore(card) : 0;
  }

  leadTo(actionId: number): void {
    GameAction.doAction(actionId);
  }

  protected override initPanel(): void {
    const { listHero, tabType } = this._ui;
    tabType.on('select', this, () => this._render());
    listHero.on('select', this, (index: number) => {
      const hero = this._heroes[index]?.OnlyID;
      // Opening sets _hero before it selects the cell, so a select event from there ends here
      // instead of drawing twice.
      if (!hero || hero === this._hero) return;
      this._hero = hero;
      this._render();
    });
  }

  protected override afterOpen(): void {
    // The copy keeps sort from reordering the array that CardTool hands out.
    this._heroes = [...CardTool.getCards()].sort((a, b) => b.Cp - a.Cp).slice(0, MOST);
    // findIndex gives -1 when the hero last read about is no longer among the strongest, and then
    // the first one is taken.
    const at = Math.max(
      0,
      this._heroes.findIndex(({ OnlyID }) => OnlyID === this._hero),
    );
    this._hero = this._heroes[at]?.OnlyID ?? 0;
    this._ui.listHero.array = [...this._heroes];
    this._ui.listHero.selectedIndex = at;
    this._render();
  }

  private _render(): void {
    const { _ui } = this;
    const isHero = _ui.tabType.selectedIndex === 0;
    const card = this._heroes.find(({ OnlyID }) => OnlyID === this._hero);
    const rows = TplTable.getTbl(BeStrongTpl).getFlattenList();
    _ui.boxHero.visible = isHero;
    _ui.boxWays.visible = !isHero;
    if (!isHero) {
      // Rows of one type that name the given row as their master, ordered by sub.
      const of = (id: number, type: number) =>
        rows.filter((row) => row.type === type && row.master === id).sort((a, b) => a.sub - b.sub);
      // A row with a masterId is a heading, and its index is what the rows beneath it carry as
      // master. The first WORD row gives its text, or '' when it has none.
      _ui.listWays.array = rows
        .filter(({ masterId, type }) => type === Row.WAY && masterId)
        .sort((a, b) => a.masterId - b.masterId)
        .map((tpl) => ({ tpl, ways: of(tpl.index, Row.WAY), word: of(tpl.index, Row.WORD)[0]?.typeText ?? '' }));
      return;
    }
    // A player without heroes gets no further, and the labels stay as they were.
    if (!card) return;
    const scoreTpl = ScoreTpl.today();
    const score = scoreOf(card, BeStrongType.All);
    _ui.labName.text = card.Name;
    _ui.labScore.text = `${score} / ${scoreTpl.score}`;
    _ui.barScore.value = Math.min(1, score / scoreTpl.score);
    // What the hero lacks most comes first, and last what the player hasn't unlocked.
    const rankOf = (tpl: BeStrongTpl): number => {
      const wanted = scoreTpl.of(tpl.score);
      // Shares end at 1, so 2 puts a locked area behind even the full ones: 20 of 40 ranks 0.5,
      // before 1 and 2.
      if (!tpl.isOpenTo(card)) return 2;
      return wanted ? Math.min(1, scoreOf(card, tpl.score) / wanted) : 1;
    };
    // filter makes a new array, so sorting leaves the table's own list alone. Areas of equal rank
    // keep the order of the table.
    _ui.listArea.array = rows
      .filter(({ type }) => type === Row.AREA)
      .sort((a, b) => rankOf(a) - rankOf(b))
      .map((tpl) => ({ card, tpl, scoreTpl }));
  }
}
