import type { RecordEntry, WGFFight } from '#game';
import { recordedOf, StoredFightsTip, SysRef } from '#game';
import type { Int64, stDwrBattleFormationDetail } from '#netData';
import { wushentanzi6UI } from '#views';
import type { GodPlayer } from './pairing';
import { FIGHT } from './tournamentRules';

/** The games of a fight, by the ids under which the server keeps them. */
interface FightGames {
  readonly p1?: Pick<GodPlayer, 'playername'>;
  readonly p2?: Pick<GodPlayer, 'playername'>;
  readonly fightids: readonly Int64[];
  /** Without its games the server's store tells who has won them. */
  readonly info: Pick<WGFFight, 'period' | 'roundindex'> & Partial<Pick<WGFFight, 'sectioninfos'>>;
  /** Line-ups as they were then. */
  readonly cards?: readonly stDwrBattleFormationDetail[];
}
/** A game with what the server tells of it. */
export interface GodGame extends RecordEntry {
  readonly fightid: Int64;
  readonly grade: string;
}

/** A fight, game by game. */
export class WgBattleRecTip extends StoredFightsTip<wushentanzi6UI, FightGames> {
  protected readonly kind = FIGHT;

  constructor() {
    super(wushentanzi6UI);
  }

  protected get ids(): readonly Int64[] {
    return this._info.fightids;
  }

  protected override renderInfo(): void {
    const { _info, _ui } = this;
    const { cards, fightids, info, p1, p2 } = _info;
    const { wbInfoManager: cup } = SysRef;
    _ui.labName1.text = p1?.playername ?? '';
    _ui.labName2.text = p2?.playername ?? '';
    const games = info.sectioninfos ?? fightids.flatMap((id) => this.briefingOf(id) ?? []);
    const wins = [0, 1].map((side) => games.filter(({ winside }) => winside === side).length);
    _ui.labRes.text = wins.join(':');
    const grade = `${cup.getPeriodText(info.period)} ${cup.getRound2(info.roundindex)}`;
    _ui.listRecs.array = fightids.map((fightid, i): GodGame => {
      const found = this.briefingOf(fightid);
      const time = found?.timetick ?? 0;
      const { left, right } = cards?.find(({ fightId }) => `${fightId}` === `${fightid}`) ?? {};
      const info = found && recordedOf(found, left, right);
      return { id: i + 1, time, fightid, grade, rounds: found?.roundsmax, info };
    });
  }
}
