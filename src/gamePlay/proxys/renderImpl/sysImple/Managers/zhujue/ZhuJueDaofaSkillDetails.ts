/*
 * Lists the skill an art has at each star and marks the current one. Rows come from skillsOf,
 * which takes the look worn now into account.
 */
import type { DaofaLine } from '#game';
import { SkillTpl, SysRef, TipsBase, ZhuJueDaofaTpl } from '#game';
import { zhujuetipsUI } from '#views';

/** What an art does at each of its stars. */
export class ZhuJueDaofaSkillDetails extends TipsBase<zhujuetipsUI, { readonly sign: number }> {
  constructor() {
    super(zhujuetipsUI);
  }

  openBySign(sign: number): void {
    this.open({ sign });
  }

  /** It tells nothing of the bag. */
  protected override refresh(): void {}

  protected override renderInfo(): void {
    const { _ui } = this;
    const art = SysRef.zhujue._daofaInfo[this._info.sign];
    // An unknown sign leaves the panel as it is.
    if (!art) return;
    _ui.icon.dataSource = art;
    _ui.noAct.visible = !art.act;
    _ui.boxDesc.ownRowHeights = true;
    _ui.boxDesc.array = skillsOf(art.sign, SysRef.zhujueSkin.modelId).map(
      ({ effDesc, name, resID }, star): DaofaLine => ({
        star: star - 1,
        name,
        resID,
        effDesc,
        sign: art.sign,
        space: 24,
        now: art.star === star,
      }),
    );
  }
}

/** The skill of each star. Some looks bring another one. */
export function skillsOf(sign: number, look: number): SkillTpl[] {
  const rows = ZhuJueDaofaTpl.queryBySign(sign);
  // A star can have several rows, and the first one stands for it: stars 0, 0, 1, 1, 2 keep rows
  // 0, 2 and 4.
  const firsts = rows.filter(({ star }, i) => rows.findIndex((row) => row.star === star) === i);
  return firsts.flatMap(({ otherSkillId, skillId, skillLev }) => {
    // "12_7" means skill 12 for look 7; any other look, and look 0, keeps the row's own skillId.
    const [other, wearer] = otherSkillId.split('_').map(Number);
    return SkillTpl.queryByIDNLevel(look && wearer === look ? other : skillId, skillLev) ?? [];
  });
}
