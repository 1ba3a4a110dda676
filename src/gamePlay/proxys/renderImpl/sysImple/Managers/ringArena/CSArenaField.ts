import type { Bout, FightResult, Outcome } from '#game';
import { boutOf, ContestField, MapActType, SysRef } from '#game';
import type { pbLeiTaiQueryFightRet } from '#netData';
import { CSArenaRetPanel } from './CSArenaRetPanel';
import type { Bouted } from './FightResCus';
import { RecsTip } from './RecsTip';
import { RecTip } from './RecTip';

interface Series {
  readonly battle: readonly Bouted[];
  readonly records: readonly FightResult[];
  readonly res: pbLeiTaiQueryFightRet;
}

const nobody = { power: 0, heroes: [] };

/** Where the fights of the ring play, one after the other. */
export class CSArenaField extends ContestField {
  private _fightid = 0;

  protected get act(): number {
    return MapActType.CS_ARENA;
  }

  override get endOpenPanel() {
    return SysRef.csArenaManager;
  }

  fightSeries(
    { battle, records, res }: Series,
    who: Pick<Outcome, 'mine' | 'theirs' | 'moves' | 'words'>,
    skips: boolean,
  ): void {
    this._fightid = res.resultid;
    const bouts = battle.map(({ fresult }, i): Bout => {
      if (fresult?.fightresult) return boutOf(fresult.fightresult, i + 1);
      return { number: i + 1, mine: nobody, theirs: nobody, win: fresult?.resulttype === 0 };
    });
    const record = records.at(-1) ?? null;
    this.fightOut(records, { ...who, win: res.myfinalwin, bouts, gains: [], record }, skips);
  }

  /** Other prize cards were taken. */
  refreshRoll(): void {
    const panel = CSArenaRetPanel.getMe();
    if (panel.isOpen) panel.refresh();
  }

  protected override showOutcome(outcome: Outcome, then: () => void): void {
    CSArenaRetPanel.getMe().fightid = this._fightid;
    CSArenaRetPanel.getMe().show(outcome, then);
  }

  protected override handleChlgFinish(isOpenWhenFinish: boolean): void {
    super.handleChlgFinish(isOpenWhenFinish);
    if (!this.isReplay) return;
    RecsTip.getMe().openMe();
    RecTip.getMe().openMe();
  }
}
