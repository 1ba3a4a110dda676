/*
 * Shows the stored fights of one series and its score. The ids come from the report and the
 * details from the briefings looked up by id; a fight without a briefing still gets its row, only
 * without rounds and info.
 */
import type { RecordEntry } from '#game';
import { recordedOf, StoredFightsTip } from '#game';
import type { pbFightBriefing, pbLeiTaiFightRec } from '#netData';
import { kfltzhanbaoUI } from '#views';
import { sideOf } from './sides';

/** A fight of a report, with what the server tells of it. */
export interface RingFight extends RecordEntry {
  readonly fightid: pbFightBriefing['fightindex'];
}

const CS_ARENA = 15;

/** The fights of one series in the ring. */
export class RecTip extends StoredFightsTip<kfltzhanbaoUI, pbLeiTaiFightRec> {
  protected readonly kind = CS_ARENA;

  constructor() {
    super(kfltzhanbaoUI);
  }

  protected override renderInfo(): void {
    const { _info, _ui } = this;
    const { fightids, player1, player2, thetime, win } = _info;
    if (player1) _ui.labName1.text = sideOf(player1).name;
    if (player2) _ui.labName2.text = sideOf(player2).name;
    const fights = this.ids.map((fightid, i): RingFight => {
      const found = this.briefingOf(fightid);
      return { id: i + 1, time: thetime, fightid, ...(found && { rounds: found.roundsmax, info: recordedOf(found) }) };
    });
    _ui.listRecs.array = fights;
    // Index 0 counts the wins of player 1, index 1 those of player 2; a fight without `info`
    // counts for neither. The winner's count is then overwritten: with three ids it is 2, whatever
    // was found.
    const won = [true, false].map((side) => fights.filter(({ info }) => info?.win === side).length);
    // Whoever has won needs no third fight.
    won[win ? 0 : 1] = Math.ceil(fightids.length / 2);
    _ui.labRes.text = won.join(':');
  }

  /**
   * Unused places hold 0, so 11, 12, 0 gives two rows.
   */
  protected get ids(): pbLeiTaiFightRec['fightids'] {
    return this._info.fightids.filter((id) => Number(id));
  }
}
