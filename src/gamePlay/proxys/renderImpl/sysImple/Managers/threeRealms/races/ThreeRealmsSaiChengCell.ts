import type { Sprite } from '#engine';
import { Box, Label } from '#engine';
import { StrTools, UITools } from '#game';
import type { RaceDay } from './RaceDays';
import { ThreeRealmsOtherData } from './ThreeRealmsOtherData';

const WEEK = 1065; // 第&0&周

/** A race day with its races; those of the player's guild stand out. */
export class ThreeRealmsSaiChengCell extends Box<RaceDay> {
  private readonly haveZiGeColor = '#EDEEF0';
  private readonly nohaveZiGeColor = '#242424';

  override set dataSource(day: RaceDay) {
    super.dataSource = day;
    if (!day) return;
    const { data1, data2, timeTxt, week } = day;
    this.nodes.timeDate.text = timeTxt;
    this.nodes.timeWeek.text = StrTools.getLocalText(WEEK, [week]);
    const { bot, top } = ThreeRealmsOtherData.isGaoLiangShow(day);
    const isOne = data1.type === data2.type;
    this._show(this.nodes.oneBox, isOne, data1.type, top || bot, ['oneBox1', 'oneBoxName']);
    this._show(this.nodes.box1, !isOne, data1.type, top, ['boxView1', 'box1Name']);
    this._show(this.nodes.box2, !isOne, data2.type, bot, ['boxView2', 'box2Name']);
  }

  private _show(
    node: Sprite,
    on: boolean,
    race: number,
    isOwn: boolean,
    [view, name]: readonly [string, string],
  ): void {
    node.visible = on;
    if (!on) return;
    UITools.showViewSwitcherByName(node.getChildByName(view), isOwn ? 'noGrey' : 'grey');
    const label = node.getChildByName(name, Label)!;
    label.text = ThreeRealmsOtherData.getNameById(race);
    label.color = isOwn ? this.haveZiGeColor : this.nohaveZiGeColor;
  }
}
