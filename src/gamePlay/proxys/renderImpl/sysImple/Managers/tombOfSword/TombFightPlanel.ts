/*
 * Describes a chosen stage for the panel before its battle, then leads through the line-up into
 * the fight. challenge opens the line-up and closes this panel; the line-up gets fight as its
 * callback, which hands the '2.162' request to tombField.
 */
import type { StarStage } from '#game';
import { StagePanel, StrTools, SysRef, Texts } from '#game';
import { TombFormat } from './TombFormat';
import type { TombOfSwordTpl } from './TombOfSwordTpl';
import { TombAsk } from './tombRules';

interface Chosen {
  readonly tpl: TombOfSwordTpl;
  readonly bits: number | null;
}

const CLEAR = 246; // 通关本关
const MAIN_LINE_UP = 0;

/** A stage of the tomb of swords, before its battle. */
export class TombFightPlanel extends StagePanel<Chosen> {
  protected override shownOf({ bits, tpl }: Chosen): StarStage {
    return {
      chapter: tpl.chapter,
      insID: tpl.FBid,
      power: tpl.battle,
      firstRwd: tpl.firstRwd,
      bits,
      name: StrTools.getLocalText(Texts.STAGE_IS, [tpl.name]),
      conditions: [StrTools.getLocalText(CLEAR), tpl.showCon1, tpl.showCon2],
    };
  }

  /**
   * _lineUp takes the row as an argument, so its callbacks don't depend on _stage once this panel
   * is closed.
   */
  protected override challenge(): void {
    this._lineUp(this._stage.tpl);
    this.closeMe();
  }

  private _lineUp(tpl: TombOfSwordTpl): void {
    const asked = { nQuerytype: TombAsk.FIGHT, nParm1: tpl.index, nParm2: tpl.chapter };
    // The second callback opens the line-up again for the same stage.
    const fight = (): void =>
      SysRef.tombField.challenge(
        () => SysRef.sendRpcNotice('2.162', asked),
        () => this._lineUp(tpl),
      );
    // Set before openID, so the line-up knows its stage when it opens.
    TombFormat.getMe().stage = tpl;
    TombFormat.getMe().openID(MAIN_LINE_UP, fight, { battle: tpl.FBid }, true);
  }
}
