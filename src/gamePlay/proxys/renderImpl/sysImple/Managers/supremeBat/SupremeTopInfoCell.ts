import { Box, Label } from '#engine';
import { FeatureTool, ModelBox, modelOf, StrTools, Texts } from '#game';
import type { stCampSupremeInfo } from '#netData';

/** The supreme of a camp, as long as there is one. */
export class SupremeTopInfoCell extends Box<stCampSupremeInfo | null> {
  override set dataSource(supreme: stCampSupremeInfo | null) {
    super.dataSource = supreme;
    const info = supreme?.info;
    this.nodes.boxModel.getComponent(ModelBox).show(info ? modelOf({ look: info.bodyId }) : '');
    this.nodes.noMan.visible = !info;
    this._write('labName', info?.szName ?? StrTools.getLocalText(Texts.NOBODY_YET));
    this._write('lev', info ? `${info.lev}` : '');
    this._write(
      'powerLab',
      supreme ? StrTools.getLocalText(Texts.POWER, [StrTools.getCpStr(Number(supreme.fightscore))]) : '',
    );
    for (const name of ['levDi', 'headBg', 'headImg', 'imgPortBorder']) this.getChildByName(name)!.visible = !!info;
    if (!info) return;
    this.nodes.headImg.skin = FeatureTool.getIcon(info.headId);
    FeatureTool.setCosPortBorder(this.nodes.imgPortBorder, info.headFrameId);
  }

  private _write(name: string, text: string): void {
    this.getChildByName(name, Label)!.text = text;
  }
}
