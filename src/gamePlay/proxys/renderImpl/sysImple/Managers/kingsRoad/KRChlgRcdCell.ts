import type { Sprite } from '#engine';
import { Box, Label, Picture } from '#engine';
import { FeatureTool, neighboursOf, TimerServer } from '#game';
import type { Int64 } from '#netData';
import type { FoughtSide, LadderFight } from './customizers';
import { KRLevTpl } from './KRLevTpl';

/** How battle records number this mode, and where its replays lead back to. */
const [FIGHT, BACK] = [19, 4];

const neighbours = neighboursOf<{
  readonly videoManager?: { replay(type: number, index: Int64, from: number): void };
}>();

/** A fight on the ladder, with its replay. */
export class KRChlgRcdCell extends Box<LadderFight> {
  protected override onAwake(): void {
    super.onAwake();
    this.getChildByName('btnDetail')!.on('click', this, () =>
      neighbours.videoManager?.replay(FIGHT, this.dataSource!.fightId, BACK),
    );
  }

  override set dataSource(fight: LadderFight) {
    super.dataSource = fight;
    if (!fight) return;
    const { dwTime, left, right } = fight;
    show(this.getChildByName('boxLeft')!, left);
    show(this.getChildByName('boxRight')!, right);
    this.getChildByName('labResult', Label)!.text = left?.win ? '胜' : '负';
    this.getChildByName('labChlgT', Label)!.text = TimerServer.formatByMiniSec(
      '[yy]-[mo]-[dd] [hh]:[mm]',
      dwTime * 1000,
    );
  }
}

function show(box: Sprite, side: FoughtSide | null): void {
  if (!side) return;
  box.getChildByName('labName', Label)!.text = side.szName;
  box.getChildByName('labKRLev', Label)!.text = `${KRLevTpl.query(side.dwId)?.name ?? ''} · ${side.lev}级`;
  box.getChildByName('imgPort', Picture)!.skin = FeatureTool.getIcon(side.headId || 1);
  FeatureTool.setCosPortBorder(box.getChildByName('imgBorder', Picture)!, side.nHeadFarmeId);
}
