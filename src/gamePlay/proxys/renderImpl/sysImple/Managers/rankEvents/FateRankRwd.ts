import type { RewardRankTpl } from '#game';
import { ManagerBase, rewardTiers, StrTools, Texts, UIStage } from '#game';
import { paihang5UI } from '#views';

interface Shown {
  readonly place: number;
  readonly rows: readonly RewardRankTpl[];
  readonly value: number;
  readonly intro: string;
  readonly rankType: number;
}

/** What the places of an event's ranking get, and where the player stands. */
export class FateRankRwd extends ManagerBase<paihang5UI> {
  private _shown: Shown = { place: -1, rows: [], value: 0, intro: '', rankType: 0 };

  constructor() {
    super(paihang5UI);
  }

  static get instance(): FateRankRwd {
    return FateRankRwd.getMe();
  }

  protected override initManager(): void {
    this.follow({ '28.29': this.closeMe });
  }

  /** With `refresh` it shows them only if it is open. */
  open(
    place: number,
    rows: readonly RewardRankTpl[],
    value: number,
    rankType: number,
    refresh = false,
    intro = '',
  ): void {
    this._shown = { place, rows, value, intro, rankType };
    if (!refresh) this.openMe();
    else if (this.isOpen) this._render();
  }

  /** It is open, and shows the rewards of this ranking. */
  shows(rankType: number): boolean {
    return this.isOpen && this._shown.rankType === rankType;
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    this._render();
  }

  private _render(): void {
    const { intro, place, rows, value } = this._shown;
    const { labIntro, labRank, labVal, listRwd } = this._ui;
    labIntro.text = intro;
    labRank.text = place > 0 ? `${place}` : StrTools.getLocalText(Texts.UNRANKED);
    labVal.text = StrTools.getCurrencyStr(value);
    listRwd.array = rewardTiers(
      rows.map(({ rank: id, rwds }) => ({ id, rwd: StrTools.splitAsTypeValue(rwds) })),
      place,
    );
  }
}
