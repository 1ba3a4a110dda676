/*
 * Shows an artifact's present and next level with the cost, and sends the request to refine it.
 * Sending changes nothing here: the server's 30.21 updates the artifacts, and the manager then
 * calls renderPanel to draw the new level.
 */
import type { Raise } from '#game';
import { asThing, CardJob, RaisePanel, StrTools, SysRef, Texts } from '#game';
import { zhujuelianqi1UI } from '#views';
import { LianQiOperate } from './LianQiOperate';
import { LianQiTpl } from './LianQiTpl';

const levelText = (level: number): string => StrTools.getLocalText(Texts.LEVEL, [level]);
/** What refines them. */
const EMBER = 664100;
const OPENS = 1579; // 异宝总等级达到[0]级解锁

/** The next level of an artifact. */
export class LianQiUpLvTip extends RaisePanel<{ readonly sign: number }, zhujuelianqi1UI> {
  constructor() {
    super(zhujuelianqi1UI);
  }

  protected override initManager(): void {
    super.initManager();
    // ret is 0 on success, and only then does the panel shine.
    this.followOpen({ '30.20': ({ ret }) => ret || this.shine() });
  }

  renderPanel(): void {
    if (this.isOpen) this.refresh();
  }

  /**
   * At the top next is null, and the spread adds neither a next level nor costs.
   */
  protected get raise(): Raise {
    const { _tpl: tpl } = this;
    const next = tpl.UpedLv ? LianQiTpl.getlistByLvSign(tpl.UpedLv, tpl.sign) : null;
    const jobs = tpl.effectJob.map((job) => CardJob.getName(job)).join('、');
    return {
      thing: asThing(EMBER, { name: tpl.name, icon: tpl.icon, quality: tpl.quality }),
      level: tpl.lv ? levelText(tpl.lv) : '未解锁',
      attrs: tpl.attrArr,
      note: `${jobs}英雄享有`,
      ...(next && { next: levelText(next.lv), nextAttrs: next.attrArr, costs: tpl.lvCostArr }),
    };
  }

  protected override renderInfo(): void {
    super.renderInfo();
    const { _tpl: tpl, _ui } = this;
    const grade = SysRef.lianQiManager.artifacts.grades.find(({ tier }) => tier === tpl.grade)!;
    const isOpen = grade.now >= grade.needed;
    _ui.btnRaise.label = tpl.lv ? '炼制' : '解锁';
    _ui.btnRaise.disabled = !isOpen;
    _ui.labnotUplv.text = isOpen ? '' : StrTools.toStr(OPENS, [grade.needed]);
  }

  protected ask(): void {
    // Level 0 is an artifact not yet unlocked, so its first step goes out as Unlock and later ones
    // as LevelUp.
    const { lv, sign: baseid } = this._tpl;
    this.sendRpcNotice('30.20', { operate: lv ? LianQiOperate.LevelUp : LianQiOperate.Unlock, baseid });
  }

  /**
   * Read afresh each time, so it follows the server's state. The table needs a row for the current
   * level, 0 included.
   */
  private get _tpl(): LianQiTpl {
    const { sign } = this._info;
    return LianQiTpl.getlistByLvSign(SysRef.lianQiManager.artifacts.getLvBySign(sign), sign)!;
  }
}
