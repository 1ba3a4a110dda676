/*
 * Draws a small artifact on the page's shelf and, on a tap, makes it the manager's chosen one.
 * choose refreshes the list, so the frame moves from the old cell to the new.
 */
import { Box } from '#engine';
import { SysRef } from '#game';
import type { ArtifactEntry } from './Artifacts';

/** An artifact on its shelf: a tap puts it over the hearth. */
export class LianQiShelfCell extends Box<ArtifactEntry> {
  override get dataSource(): ArtifactEntry | null {
    return super.dataSource;
  }
  override set dataSource(entry: ArtifactEntry | null) {
    super.dataSource = entry;
    if (!entry) return;
    const { isTip, isUnlock, tpl } = entry;
    const { ctn, imgTip, level, name, selectBox } = this.nodes;
    ctn.resID = `${tpl.icon}.png`;
    ctn.gray = !isUnlock;
    // Only a locked artifact that can't be unlocked yet is faded.
    ctn.alpha = isUnlock || isTip ? 1 : 0.7;
    imgTip.visible = isTip;
    level.text = isUnlock ? `${tpl.lv}` : '';
    name.text = tpl.name;
    selectBox.visible = SysRef.lianQiManager.chosen === tpl.sign;
  }

  override onTap(): void {
    if (this.dataSource) SysRef.lianQiManager.choose(this.dataSource.tpl.sign);
  }
}
