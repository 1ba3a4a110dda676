import { AttrType, CoinType, QueryTools, SkillTpl, StrTools, SysRef, TipsBase } from '#game';
import { guildskill1UI } from '#views';
import type { SkillState } from './ClanSkillManager';

/** A skill against other players, and its next level. */
export class SkillUpTip extends TipsBase<guildskill1UI, SkillState> {
  constructor() {
    super(guildskill1UI);
  }

  protected override initManager(): void {
    super.initManager();
    this.followOpen({ '6.1': this.closeMe });
  }

  /** The player's levels have changed. */
  showAgain(stateOf: (order: number) => SkillState): void {
    this.open(stateOf(this._info.tpl.order));
  }

  protected override initPanel(): void {
    super.initPanel();
    this._ui.btnUp.on('click', this, () => SysRef.clanSkillManager.raise(this._info.next));
  }

  protected override renderInfo(): void {
    const { _ui } = this;
    const { lev, next, tpl } = this._info;
    _ui.boxSkill.dataSource = this._info;
    _ui.labTitle.text = tpl.desc;
    const effectOf = (row: SkillState['tpl']): string => {
      const [id, level] = row.skillEn.split('_').map(Number);
      const skill = SkillTpl.queryByIDNLevel(id, level);
      return skill
        ? StrTools.formatHTML(skill.effDesc)
        : row.attrs
            .map(({ type, value }) => `${AttrType.toName(type, false)}+${AttrType.toStr(type, value)}`)
            .join(' ');
    };
    _ui.htmlNow.innerHTML = lev ? effectOf(tpl) : '还没有学会';
    _ui.htmlNext.innerHTML = next ? effectOf(next) : '已是最高一级';
    const costs = next ? [...next.cost1, ...next.cost2] : [];
    _ui.listCost.array = costs.map(({ type, value }) => ({
      item: QueryTools.readItemTemplate({
        dwBaseId: CoinType.isCoin(type) ? CoinType.getCoinItem(type) : type,
        dwCount: value,
      }),
    }));
    _ui.btnUp.visible = !!next;
    _ui.btnUp.label = lev ? '提升' : '学会';
  }
}
