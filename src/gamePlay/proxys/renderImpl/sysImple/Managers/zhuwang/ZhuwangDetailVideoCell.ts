/*
 * Shows one fight as two team boxes, with the team numbers and the round above them. Both buttons
 * go to the same `replay` of the video manager and differ only in the origin they pass.
 */
import { Box } from '#engine';
import { FightType, neighboursOf, OperType } from '#game';
import type { Int64, pbZhuwangDetail } from '#netData';

const neighbours = neighboursOf<{
  readonly videoManager?: { replay(type: number, index: Int64, from: number): void };
}>();
const LEFT = 17;
const RIGHT = 384;

/** One fight of a series: two teams, its replay and its statistics. */
export class ZhuwangDetailVideoCell extends Box<pbZhuwangDetail> {
  protected override onAwake(): void {
    super.onAwake();
    // Builds a handler for each origin; `fightId` is read at the tap, so it belongs to the fight
    // shown then.
    const replay = (from: number) => () =>
      neighbours.videoManager?.replay(FightType.ZHUWANG, this.dataSource.fightId, from);
    this.nodes.btnLook.on('click', this, replay(OperType.ZHUWANG));
    this.nodes.btnData.on('click', this, replay(OperType.STATUS));
  }

  override set dataSource(fight: pbZhuwangDetail) {
    super.dataSource = fight;
    if (!fight) return;
    const { isbot, leftInfo, rightinfo, round, winside } = fight;
    this.nodes.cha.text = `队伍${leftInfo?.group}`;
    this.nodes.def.text = `队伍${rightinfo?.group}`;
    this.nodes.round.text = `${round}/15回合`;
    // A truthy `winside` means that the left side won. Only the right side can be a robot.
    const sides = [
      ['boxLeft', LEFT, leftInfo, !!winside, false],
      ['boxRight', RIGHT, rightinfo, !winside, isbot],
    ] as const;
    for (const [name, x, side, win, isRobot] of sides) {
      const box = this.nodes[name];
      box.x = x;
      // A side that is absent is drawn as an empty team with no power.
      const { ids = [], scoreVal = 0, zhenfaType = 0 } = side ?? {};
      box.dataSource = { cards: ids, win, left: name === 'boxLeft', isRobot, zhenfaType, scoreVal: Number(scoreVal) };
    }
  }
}
