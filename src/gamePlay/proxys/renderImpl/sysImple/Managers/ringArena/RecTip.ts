import type { RecordEntry } from '#game';
import { recordedOf, SysRef, TipsBase } from '#game';
import type { pbFightBriefing, pbLeiTaiFightRec } from '#netData';
import { kfltzhanbaoUI } from '#views';
import { sideOf } from './sides';

/** A fight of a report, with what the server tells of it. */
export interface RingFight extends RecordEntry {
  readonly fightid: pbFightBriefing['fightindex'];
}

const BRIEFINGS = 6;
const CS_ARENA = 15;

/** The fights of one series in the ring. */
export class RecTip extends TipsBase<kfltzhanbaoUI, pbLeiTaiFightRec> {
  private _briefings: readonly pbFightBriefing[] = [];

  constructor() {
    super(kfltzhanbaoUI);
  }

  protected override initManager(): void {
    super.initManager();
    this.followOpen({
      '2.73': ({ briefinginfo_arr, opttype }) => {
        if (opttype !== BRIEFINGS) return;
        this._briefings = briefinginfo_arr;
        this.renderInfo();
      },
    });
  }

  override beforeOpen(): boolean {
    return !!this._info;
  }

  protected override afterOpen(): void {
    this._briefings = [];
    super.afterOpen();
    const ids = this._fightIds;
    if (ids.length)
      SysRef.sendRpcNotice('2.70', { opttype: BRIEFINGS, fightresulttype: CS_ARENA, recordindex_arr: ids });
  }

  protected override renderInfo(): void {
    const { _info, _ui } = this;
    const { fightids, player1, player2, thetime, win } = _info;
    if (player1) _ui.labName1.text = sideOf(player1).name;
    if (player2) _ui.labName2.text = sideOf(player2).name;
    const fights = this._fightIds.map((fightid, i): RingFight => {
      const found = this._briefings.find(({ fightindex }) => `${fightindex}` === `${fightid}`);
      return { id: i + 1, time: thetime, fightid, ...(found && { rounds: found.roundsmax, info: recordedOf(found) }) };
    });
    _ui.listRecs.array = fights;
    const won = [true, false].map((side) => fights.filter(({ info }) => info?.win === side).length);
    // Whoever has won needs no third fight.
    won[win ? 0 : 1] = Math.ceil(fightids.length / 2);
    _ui.labRes.text = won.join(':');
  }

  private get _fightIds(): pbLeiTaiFightRec['fightids'] {
    return this._info.fightids.filter((id) => Number(id));
  }
}
