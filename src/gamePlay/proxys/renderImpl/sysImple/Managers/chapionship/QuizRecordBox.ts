import { Box } from '#engine';
import { setTexts } from '#src/game/orv/render/sysTools/utils/ui/setByName';
import { GamePlayTpl } from '#src/game/resource/pattern/resource/templates/GamePlayTpl';
import { OPEN, Setting } from './championshipRules';

/** A bet on a match of a tournament. */
export interface BetRecord {
  /** Its stage and round. */
  readonly where: string;
  readonly names: readonly [left: string, right: string];
  /** The one it is on; 0 is left. */
  readonly side: number;
  /** 0 where nobody stakes anything. */
  readonly amount: number;
  /** 2 until it is decided. */
  readonly winside: number;
}

const WHOLE = 10_000;
const GAIN = '#147558';
const SOFT = '#5A5A5A';

/** What a bet brings when it is right. */
export function gainOf(amount: number): number {
  return Math.floor((amount * GamePlayTpl.queryValueByID(Setting.ODDS)) / WHOLE);
}

/** A bet: on whom, how much, and what it has brought. */
export class QuizRecordBox extends Box<BetRecord> {
  override set dataSource(record: BetRecord) {
    super.dataSource = record;
    if (!record) return;
    const { amount, names, side, where, winside } = record;
    const isWon = winside === side;
    const texts = {
      labRound: where,
      labWhom: `押${names[side]}胜`,
      labFoe: `对手 ${names[1 - side]}`,
      labBet: amount ? `投入 ${amount}` : '',
      labGain: outcomeOf(record, gainOf(amount)),
    };
    setTexts(this.nodes, texts);
    this.nodes.labGain.color = isWon ? GAIN : SOFT;
  }
}

function outcomeOf({ side, winside }: BetRecord, gain: number): string {
  if (winside === OPEN) return '胜负未分';
  if (winside !== side) return '没猜中';
  return gain ? `猜中 +${gain}` : '猜中了';
}
