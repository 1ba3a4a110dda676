import { Box, Label, List } from '#engine';
import { CardTool, FuncOpenTpl, neighboursOf, OperType, StrTools, TimerServer, UITools } from '#game';
import type { Int64, pbFightBriefing, pbFightBriefingPlayer } from '#netData';

const neighbours = neighboursOf<{
  readonly videoManager?: { replay(type: number, index: Int64, from: number): void };
}>();
const ROUNDS = 1058; // 回合
const PLACE = 198;

/** A fight against the demon. */
export class BossVideoCell extends Box<pbFightBriefing> {
  protected override onAwake(): void {
    super.onAwake();
    for (const [name, from] of [
      ['btnData', OperType.STATUS],
      ['btnLook', OperType.BOSS],
    ] as const)
      this.getChildByName(name)!.on('click', this, () => {
        const { fightindex, resulttype } = this.dataSource;
        neighbours.videoManager?.replay(resulttype, fightindex, from);
      });
  }

  override set dataSource(record: pbFightBriefing) {
    super.dataSource = record;
    if (!record) return;
    const { leftPlayer, rightPlayer, rounds, roundsmax, timetick, winside } = record;
    const time = TimerServer.formatByMiniSec('[yy]-[mo]-[dd] [hh]:[mm]', timetick * 1000);
    this.nodes.time.text = time;
    this.nodes.round.text = `${rounds}/${roundsmax}${StrTools.getLocalText(ROUNDS)}`;
    const demon = FuncOpenTpl.queryByID(PLACE)?.funcName ?? '';
    this._show('boxLeft', leftPlayer, !winside);
    this._show('boxRight', rightPlayer && { ...rightPlayer, name: rightPlayer.name || demon }, !!winside);
  }

  private _show(name: string, player: pbFightBriefingPlayer | null, win: boolean): void {
    const box = this.getChildByName(name)!;
    if (!player) return;
    box.getChildByName('name', Label)!.text = player.name;
    box.getChildByName('card', List)!.array = player.fightobjs.map(({ cardid, cardlev }) =>
      CardTool.genCard(cardid, cardlev),
    );
    UITools.showViewSwitcherByName(box.getChildByName('boxState'), win ? 'win' : 'lose');
  }
}
