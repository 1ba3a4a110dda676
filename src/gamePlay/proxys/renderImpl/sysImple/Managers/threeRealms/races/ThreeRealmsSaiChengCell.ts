import type { Label, Sprite } from '#engine';
import { Box } from '#engine';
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
    const { box1, box2, oneBox } = this.nodes;
    oneBox.visible = isOne;
    box1.visible = box2.visible = !isOne;
    this._show(oneBox.nodes.oneBox1, oneBox.nodes.oneBoxName, data1.type, top || bot);
    this._show(box1.nodes.boxView1, box1.nodes.box1Name, data1.type, top);
    this._show(box2.nodes.boxView2, box2.nodes.box2Name, data2.type, bot);
  }

  private _show(view: Sprite, label: Label, race: number, isOwn: boolean): void {
    UITools.showViewSwitcherByName(view, isOwn ? 'noGrey' : 'grey');
    label.text = ThreeRealmsOtherData.getNameById(race);
    label.color = isOwn ? this.haveZiGeColor : this.nohaveZiGeColor;
  }
}
