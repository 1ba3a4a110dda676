/*
 * Draws one grade as a shelf: its suit's name and progress, and the list of artifacts, which get
 * their entries from cells. A closed grade swaps the suit button for a progress bar towards the
 * treasure level it needs.
 */
import type { List, PointerInput } from '#engine';
import { Box } from '#engine';
import type { TierEntry } from '#game';
import { SysRef, setVisible } from '#game';
import type { ArtifactEntry } from './Artifacts';
import { LianQiSuitTip } from './LianQiSuitTip';
import { LianQiTaoZhuangTpl } from './LianQiTaoZhuangTpl';

/** A shelf of artifacts, and the suit that they form. */
export class LianQiBox extends Box<TierEntry<ArtifactEntry>> {
  /**
   * Overriding the setter alone would hide the inherited getter, and onTap reads the value back.
   */
  override get dataSource(): TierEntry<ArtifactEntry> | null {
    return super.dataSource;
  }
  override set dataSource(grade: TierEntry<ArtifactEntry> | null) {
    super.dataSource = grade;
    if (!grade) return;
    const { cells, closed, needed, now, tier } = grade;
    const isOpen = now >= needed;
    const suit = SysRef.lianQiManager.artifacts.getSuitByGrade(tier);
    const [first] = LianQiTaoZhuangTpl.getlistBySign(tier);
    const { nodes } = this;
    setVisible(nodes, { imgOpen: isOpen, imgShut: !isOpen, btnSuit: isOpen, prgLock: !isOpen });
    nodes.labSuit.text = suit?.name ?? first?.name ?? '';
    const made = cells.filter(({ isUnlock }) => isUnlock).length;
    nodes.labSuitLv.text = !isOpen ? closed : suit ? `${suit.lv}级套装` : `已炼${made}/${cells.length}件，套装未激活`;
    // With 9 of 10 levels the bar stands at 0.9. The inner max avoids dividing by 0 or by the -1
    // of a grade without a requirement.
    nodes.prgLock.value = Math.min(1, now / Math.max(1, needed));
    nodes.prgLock.nodes.labNum.text = `${now}/${needed}`;
    (nodes.list as List<Box<ArtifactEntry>>).array = cells;
  }

  override onTap({ target }: PointerInput): void {
    if (target === this.nodes.btnSuit) LianQiSuitTip.getMe().open({ grade: this.dataSource!.tier });
  }
}
