/*
 * Shows one series: when it was, both fighters, who won and what it did to the player's points.
 * Setting `dataSource` fills both sides through `_show`; the button hands the details of the
 * current record to the detail panel.
 */
import { Box } from '#engine';
import { codeSkin, FeatureTool, ServerDate } from '#game';
import type { pbZhuwangDetail } from '#netData';
import { ZhuwangDetailPanel } from './ZhuwangDetailPanel';

interface Fighter {
  readonly szName: string;
  readonly lev: number;
  readonly headId: number;
  readonly headFrameId: number;
  readonly playVal: number;
  /** Its row; 0 is a player. */
  readonly robot: number;
}
/**
 * Left and right stay as the server sent them, so `winside` speaks of sides, not of the player.
 */
export interface SeriesRecord {
  /** Server seconds. */
  readonly dTime: number;
  readonly leftInfo: Fighter;
  readonly rightInfo: Fighter;
  /** Set when the right side has won. */
  readonly winside: number;
  /** The left side is the player. */
  readonly isMe: boolean;
  readonly nVal: number;
  readonly details: readonly pbZhuwangDetail[];
}

const GAIN = '#2cb48b';
const LOSS = '#cf4343';

/** A series that the player has fought, or that somebody fought against them. */
export class ZhuwangVedioCell extends Box<SeriesRecord> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnStatistics.on('click', this, () => ZhuwangDetailPanel.getMe().show(this.dataSource.details));
  }

  override set dataSource(record: SeriesRecord) {
    super.dataSource = record;
    if (!record) return;
    const { dTime, isMe, leftInfo, nVal, rightInfo, winside } = record;
    // `dTime` is in seconds, the date takes milliseconds.
    const { date, hour, minute, month, second, year } = new ServerDate(dTime * 1000);
    // Months count from 0, hence the + 1. Parts aren't padded: five past nine in March reads like
    // "3" and "9:5:0".
    this.nodes.labTime.text = `${[year, month + 1, date].join('-')} ${[hour, minute, second].join(':')}`;
    this._show(1, leftInfo, isMe ? '我的积分：' : '积分：');
    this._show(2, rightInfo, '积分：');
    this.nodes.res1.skin = codeSkin(winside ? 'img_bai.png' : 'img_sheng.png');
    this.nodes.res2.skin = codeSkin(winside ? 'img_sheng.png' : 'img_bai.png');
    // The change of points is shown only when the player is on the left. Otherwise its nodes are
    // still filled below, but stay hidden.
    for (const node of [this.nodes.pt1, this.nodes.pt2, this.nodes.imgPtArrow1]) node.visible = isMe;
    this.nodes.pt2.text = winside ? '失去积分:' : '获得积分:';
    this.nodes.pt1.text = `${nVal}`;
    // The colour follows the sign of the number, so 0 takes `LOSS`; the words and the arrow follow
    // `winside`.
    this.nodes.pt1.color = nVal > 0 ? GAIN : LOSS;
    this.nodes.imgPtArrow1.skin = codeSkin(winside ? 'downjiantou.png' : 'upjiantou.png');
  }

  private _show(side: 1 | 2, { headFrameId, headId, lev, playVal, robot, szName }: Fighter, points: string): void {
    this.nodes[`name${side}`].text = szName;
    this.nodes[`lev${side}`].text = `${lev}`;
    this.nodes[`cp${side}`].text = `${points}${playVal}`;
    // Robots get frame 0, whatever their info holds.
    FeatureTool.setPortrait(this.nodes[`head${side}`], this.nodes[`border${side}`], headId, robot ? 0 : headFrameId);
  }
}
