/*
 * Shows the best of one season, the first three in boxes and the others in a list. Opening and
 * '31.72' lead to _look, which picks a season if the running one has changed; the arrows go
 * through the setter of curSeason. Both ways end in _ask, and '31.80' brings the answer to _show.
 */
import { GamePlayTpl, ManagerBase, StrTools, SysRef, Texts, UIStage } from '#game';
import { chaofanduanwei2UI } from '#views';
import type { TopPlayer } from './customizers';
import { emUItype } from './krRules';

/** A global parameter with the titles of the first. */
const TITLES = 315; // 巅峰云梯前三名的称号（在说明里）

/** They stand above the list. */
const PODIUM = 3;

/** The six best of each season. */
export class KRTopPlayerPanel extends ManagerBase<chaofanduanwei2UI> {
  private _season = 0;
  /** The one that ran when the panel was last open. */
  private _running = 0;

  constructor() {
    super(chaofanduanwei2UI);
  }

  protected override initManager(): void {
    this.followOpen({ '31.72': this._look, '31.80': ({ infos }) => this._show(infos) });
  }

  get curSeason(): number {
    return this._season;
  }
  set curSeason(season: number) {
    // The same season, or one outside 1 to the running one, changes nothing and asks nothing.
    if (season === this._season || season < 1 || season > SysRef.krManager.curSeason) return;
    this._season = season;
    this._ask();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    const { btnNextSeason, btnPreSeason } = this._ui;
    // The decrement reads the getter and writes through the setter, which checks the range and
    // asks.
    btnPreSeason.on('click', this, () => this.curSeason--);
    btnNextSeason.on('click', this, () => this.curSeason++);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    // _look can run repeatedly without losing the season that the player has turned to.
    this.keepAsking(this._look);
  }

  private _look(): void {
    const { curSeason } = SysRef.krManager;
    // The last one that has ended.
    if (curSeason !== this._running) this._season = Math.max(1, curSeason - 1);
    // Only after the comparison, which would otherwise never see a change.
    this._running = curSeason;
    this._ask();
  }

  private _ask(): void {
    const { btnNextSeason, btnPreSeason, labSeason } = this._ui;
    labSeason.text = StrTools.getLocalText(Texts.SEASON, [this._season]);
    btnPreSeason.disabled = this._season <= 1;
    btnNextSeason.disabled = this._season >= SysRef.krManager.curSeason;
    SysRef.krManager.sendOper(emUItype.UI_TOPRANK, this._season);
  }

  private _show(infos: readonly TopPlayer[]): void {
    const { box0, box1, box2, listTop } = this._ui;
    // The titles are parted by bars, in the order of the places.
    const titles = GamePlayTpl.queryDescByID(TITLES).split('|').map(Number);
    for (const [i, box] of [box0, box1, box2].entries()) {
      // Fewer than three players leave places open, which get a fixed text and no body.
      const top = infos[i];
      box.dataSource = top
        ? { name: top.szName, bodyId: top.nBodyId, titleId: titles[i], power: Number(top.scoreVal) }
        : { name: '虚位以待', bodyId: 0 };
    }
    // Ranks are given before the first three are cut off, so the list begins with 4.
    listTop.array = infos.map((info, i) => ({ ...info, rank: i + 1 })).slice(PODIUM);
  }
}
