/*
 * Draws one camp's supreme: model, name, level and power. With null it shows the sign for nobody,
 * and each label is still written, so that a reused cell keeps nothing of the one before.
 */
import { Box } from '#engine';
import { ModelBox, modelOf, StrTools, Texts } from '#game';
import type { stCampSupremeInfo } from '#netData';

/** The supreme of a camp, as long as there is one. */
export class SupremeTopInfoCell extends Box<stCampSupremeInfo | null> {
  override set dataSource(supreme: stCampSupremeInfo | null) {
    super.dataSource = supreme;
    const info = supreme?.info;
    this.nodes.boxModel.getComponent(ModelBox).show(info ? modelOf({ look: info.bodyId }) : '');
    this.nodes.noMan.visible = !info;
    this.nodes.labName.text = info?.szName ?? StrTools.getLocalText(Texts.NOBODY_YET);
    this.nodes.lev.text = info ? StrTools.getLocalText(Texts.LEVEL, [info.lev]) : '';
    // The score goes through `Number` before it is shortened for display.
    this.nodes.powerLab.text = supreme
      ? StrTools.getLocalText(Texts.POWER, [StrTools.getCpStr(Number(supreme.fightscore))])
      : '';
  }
}
