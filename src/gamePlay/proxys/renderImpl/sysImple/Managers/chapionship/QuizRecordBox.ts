import { Box, Label } from '#engine';
import { GamePlayTpl, PeriodType } from '#game';
import type { pbClBet, pbClFightInfo } from '#netData';
import { OPEN, Setting } from './championshipRules';

export interface BetRecord {
  readonly betinfo: pbClBet;
  readonly fightinfo: pbClFightInfo;
}

const WHOLE = 10_000;

/** A bet: on whom, how much, and what it has brought. */
export class QuizRecordBox extends Box<BetRecord> {
  override set dataSource(record: BetRecord) {
    super.dataSource = record;
    if (!record) return;
    const { betnum, betside } = record.betinfo;
    const { left, period, right, round, winside } = record.fightinfo;
    const [mine, other] = betside ? [right, left] : [left, right];
    const isWon = winside === betside;
    const gain = Math.floor((betnum * GamePlayTpl.queryValueByID(Setting.ODDS)) / WHOLE);
    const texts = {
      labRound: `${PeriodType.getRacePeriod(period)} · ${PeriodType.getRoundPeriod(round + 1)}`,
      labWhom: `押${mine?.name ?? ''}胜`,
      labFoe: `对手 ${other?.name ?? ''}`,
      labBet: `投入 ${betnum}`,
      labGain: winside === OPEN ? '胜负未分' : isWon ? `猜中 +${gain}` : '没猜中',
    };
    for (const [name, text] of Object.entries(texts)) this.getChildByName(name, Label)!.text = text;
    this.getChildByName('labGain', Label)!.color = isWon ? '#147558' : '#5A5A5A';
  }
}
