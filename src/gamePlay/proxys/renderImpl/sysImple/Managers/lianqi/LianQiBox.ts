import type { PointerInput } from '#engine';
import type { TierEntry } from '#game';
import { SysRef, TierBox } from '#game';
import type { ArtifactEntry } from './Artifacts';
import { LianQiSuitTip } from './LianQiSuitTip';
import { LianQiTaoZhuangTpl } from './LianQiTaoZhuangTpl';

/** A grade of artifacts, and the suit that they form. */
export class LianQiBox extends TierBox<ArtifactEntry> {
  override get dataSource(): TierEntry<ArtifactEntry> | null {
    return super.dataSource;
  }
  override set dataSource(grade: TierEntry<ArtifactEntry> | null) {
    super.dataSource = grade;
    if (!grade) return;
    const suit = SysRef.lianQiManager.artifacts.getSuitByGrade(grade.tier);
    const [first] = LianQiTaoZhuangTpl.getlistBySign(grade.tier);
    this.nodes.labSuit.text = suit?.name ?? first?.name ?? '';
    this.nodes.labSuitLv.text = suit ? `${suit.lv}级套装` : '套装未激活';
  }

  override onTap({ target }: PointerInput): void {
    if (target?.name === 'btnSuit') LianQiSuitTip.getMe().open({ grade: this.dataSource!.tier });
  }
}
