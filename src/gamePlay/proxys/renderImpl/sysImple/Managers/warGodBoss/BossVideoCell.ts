/*
 * Draws one recorded fight, the player's side on the left and the demon's on the right, and
 * replays it on a tap. Setting the data fills the time, the rounds and both sides through one
 * shared helper; the buttons read the record only when tapped, so a reused cell replays the fight
 * it shows at that moment.
 */
import { Box } from '#engine';
import { CardTool, CretType, neighboursOf, OperType, StrTools, TimerServer, UITools } from '#game';
import type { Int64, pbFightBriefing, pbFightBriefingPlayer } from '#netData';

const neighbours = neighboursOf<{
  readonly videoManager?: { replay(type: number, index: Int64, from: number): void };
}>();
const ROUNDS = 1058; // 回合

/** A fight against the demon. */
export class BossVideoCell extends Box<pbFightBriefing> {
  protected override onAwake(): void {
    super.onAwake();
    // Both buttons replay the same fight and differ only in the origin they pass on.
    for (const [button, from] of [
      [this.nodes.btnData, OperType.STATUS],
      [this.nodes.btnLook, OperType.BOSS],
    ] as const)
      button.on('click', this, () => {
        const { fightindex, resulttype } = this.dataSource;
        neighbours.videoManager?.replay(resulttype, fightindex, from);
      });
  }

  override set dataSource(record: pbFightBriefing) {
    super.dataSource = record;
    if (!record) return;
    const { leftPlayer, rightPlayer, rounds, roundsmax, timetick, winside } = record;
    // The tick is multiplied by 1000 because the formatter works in milliseconds.
    const time = TimerServer.formatByMiniSec('[yy]-[mo]-[dd] [hh]:[mm]', timetick * 1000);
    this.nodes.time.text = time;
    this.nodes.round.text = `${rounds}/${roundsmax}${StrTools.getLocalText(ROUNDS)}`;
    // The server names the altar on which it stands.
    const demon = CretType.getTpl(rightPlayer?.fightobjs[0]?.cardid ?? 0)?.name ?? '';
    // A winside of 0 means that the left side won, any other value the right.
    this._show(this.nodes.boxLeft, leftPlayer, !winside);
    // The name is replaced in a copy, so the record itself keeps what the server sent.
    this._show(this.nodes.boxRight, rightPlayer && { ...rightPlayer, name: demon || rightPlayer.name }, !!winside);
  }

  private _show(
    box: BossVideoCell['nodes']['boxLeft' | 'boxRight'],
    player: pbFightBriefingPlayer | null,
    win: boolean,
  ): void {
    // A side that is missing keeps whatever its box showed before.
    if (!player) return;
    box.nodes.name.text = player.name;
    box.nodes.card.array = player.fightobjs.map(({ cardid, cardlev }) => CardTool.genCard(cardid, cardlev));
    UITools.showViewSwitcherByName(box.nodes.boxState, win ? 'win' : 'lose');
  }
}
