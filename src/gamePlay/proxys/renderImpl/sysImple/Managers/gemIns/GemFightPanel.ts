import type { StarStage } from '#game';
import { StagePanel, StrTools, Texts } from '#game';
import type { BoardStage, StageBoard } from './StageBoard';

interface Chosen {
  readonly board: StageBoard;
  readonly tpl: BoardStage;
  readonly bits: number | null;
}

const CLEAR = 2128; // 通关本关

/** A stage of the gem dungeons, before its battle. */
export class GemFightPanel extends StagePanel<Chosen> {
  protected override shownOf({ bits, board, tpl }: Chosen): StarStage {
    const { chapter, firstRwd, insID, pass, recCP: power, showCon1, showCon2 } = tpl;
    const name = StrTools.getLocalText(Texts.STAGE, [pass]);
    return {
      chapter,
      name,
      insID,
      power,
      own: board.power,
      firstRwd,
      bits,
      waits: !board.paysFirst,
      conditions: [StrTools.getLocalText(CLEAR), showCon1, showCon2],
    };
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._ui.labChapterName.text += ` · ${this._stage.tpl.passName}`;
  }

  protected override challenge(): void {
    const { board, tpl } = this._stage;
    board.challenge(tpl);
    this.closeMe();
  }
}
