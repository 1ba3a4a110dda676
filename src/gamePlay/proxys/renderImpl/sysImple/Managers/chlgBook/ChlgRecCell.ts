import { Box } from '#engine';
import { neighboursOf } from '#game';
import type { Int64 } from '#netData';
import { FightType } from '../video/FightType';

/** Where its replays lead back to. */
const BACK = 5;

const neighbours = neighboursOf<{
  readonly videoManager?: { replay(type: number, index: Int64, from: number): void };
}>();

export interface PassRecord {
  /** Rounds that the battle took. */
  readonly round: number;
  readonly fightId: Int64;
  /** The quickest of all, or the one of the weakest team. */
  readonly fast?: boolean;
  readonly min?: boolean;
}

/** A battle for a gate that can be watched. */
export class ChlgRecCell extends Box<PassRecord> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnReplay.on('click', this, () =>
      neighbours.videoManager?.replay(FightType.CHLG_BOOK, this.dataSource.fightId, BACK),
    );
  }

  override set dataSource(record: PassRecord) {
    super.dataSource = record;
    if (!record) return;
    const { fast, fightId, min, round } = record;
    this.nodes.labKind.text = fast ? '最快通关' : min ? '最低战力' : '通关战斗';
    this.nodes.labRound.text = `${round}回合`;
    this.nodes.btnReplay.visible = Number(fightId) > 0;
  }
}
