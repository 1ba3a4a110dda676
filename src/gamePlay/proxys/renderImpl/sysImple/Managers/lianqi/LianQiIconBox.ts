import { Box, Label } from '#engine';
import { EditorImg, QualityType } from '#game';
import type { ArtifactEntry } from './Artifacts';
import { LianQiUpLvTip } from './LianQiUpLvTip';

/** An artifact in its grade. A tap leads to its next level. */
export class LianQiIconBox extends Box<ArtifactEntry> {
  override get dataSource(): ArtifactEntry | null {
    return super.dataSource;
  }
  override set dataSource(entry: ArtifactEntry | null) {
    super.dataSource = entry;
    if (!entry) return;
    const { isTip, isUnlock, maxLv, tpl } = entry;
    this.getChildByName('boxQuality', EditorImg)!.resID = QualityType.getGridBg(tpl.quality);
    const icon = this.getChildByName('ctn', EditorImg)!;
    icon.resID = `${tpl.icon}.png`;
    icon.gray = !isUnlock;
    this.getChildByName('imgMask')!.visible = !isUnlock;
    this.getChildByName('imgTip')!.visible = isTip;
    this.getChildByName('name', Label)!.text = tpl.name;
    this.getChildByName('level', Label)!.text = `${tpl.lv}/${maxLv}`;
  }

  override onTap(): void {
    if (this.dataSource) LianQiUpLvTip.getMe().open({ sign: this.dataSource.tpl.sign });
  }
}
