/*
 * Shows an artifact with its icon, quality and level out of the highest, such as 3/10, and opens
 * the refining dialog for it on a tap. An artifact not yet unlocked is grey under a lock.
 */
import { Box } from '#engine';
import { QualityType } from '#game';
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
    this.nodes.boxQuality.resID = QualityType.getGridBg(tpl.quality);
    const icon = this.nodes.ctn;
    icon.resID = `${tpl.icon}.png`;
    icon.gray = !isUnlock;
    this.nodes.imgMask.visible = !isUnlock;
    this.nodes.imgTip.visible = isTip;
    this.nodes.name.text = tpl.name;
    this.nodes.level.text = `${tpl.lv}/${maxLv}`;
  }

  /**
   * Passes the sign, not the entry, so the dialog looks up the current level itself.
   */
  override onTap(): void {
    if (this.dataSource) LianQiUpLvTip.getMe().open({ sign: this.dataSource.tpl.sign });
  }
}
