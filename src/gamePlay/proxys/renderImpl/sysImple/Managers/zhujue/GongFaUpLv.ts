/*
 * Shows a technique's reached level beside its next one and asks the server to raise it. The raise
 * getter reads the current row from the shared techniques store each time, so a refresh after a
 * server message shows the new level. renderInfo then locks the button until enough points are
 * invested in all techniques together.
 */
import type { ItemEntry, Raise, ResultLine } from '#game';
import { asThing, CardJob, CoinType, RaisePanel, SpAttrType, StrTools, SysRef, Texts } from '#game';
import { zhujuegongfa1UI } from '#views';
import { GongFaTpl } from './GongFaTpl';
import { Technique } from './Technique';

const levelText = (level: number): string => StrTools.getLocalText(Texts.LEVEL, [level]);
/** Techniques are shown in the frame of what raises them. */
const POINTS = 701175;
const NOBODY = '-1';
const EVERYBODY = '0|1|2|3';

/** The next level of a technique. */
export class GongFaUpLv extends RaisePanel<{ readonly id: number }, zhujuegongfa1UI> {
  constructor() {
    super(zhujuegongfa1UI);
  }

  protected override initManager(): void {
    super.initManager();
    // "30.12" redraws the panel, while a "30.11" reply with ret 0 only plays the shine.
    this.followOpen({ '30.12': this.refresh, '30.11': ({ ret }) => ret || this.shine() });
  }

  showMe(id: number): void {
    this.open({ id });
  }

  protected get raise(): Raise {
    const tpl = SysRef.zhuJueGongFa.techniques.getGongFaTpl(this._info.id);
    // At the top nextlv is 0, so next stays null and the spread below adds neither a next level
    // nor costs.
    const next = tpl.nextlv ? GongFaTpl.queryByIDNLevel(tpl.id, tpl.nextlv) : null;
    const icon = { name: tpl.name, icon: tpl.icon };
    return {
      thing: asThing(POINTS, icon),
      level: levelText(tpl.lev),
      note: ownersOf(tpl),
      attrs: tpl.attr,
      lines: effectOf(tpl),
      ...(next && { next: levelText(next.lev), nextAttrs: next.attr, nextLines: effectOf(next), costs: costsOf(tpl) }),
    };
  }

  protected override renderInfo(): void {
    // The base class draws first, so that the lock set below has the last word on the button.
    super.renderInfo();
    const { condition } = SysRef.zhuJueGongFa.techniques.getGongFaTpl(this._info.id);
    const isOpen = SysRef.zhuJueGongFa.techniques.Costpoint >= condition;
    this._ui.btnRaise.disabled = !isOpen;
    this._ui.labClosed.visible = !isOpen;
    this._ui.labClosed.text = isOpen ? '' : `投入${condition}点功法点后可以参悟`;
  }

  protected ask(): void {
    this.sendRpcNotice('30.11', { operate: Technique.RAISE, baseid: this._info.id });
  }
}

/**
 * Coins are turned into their item ids, so that both kinds of cost fit one list.
 */
const costsOf = ({ cost, itemcost }: GongFaTpl): ItemEntry[] => [
  ...cost.map(({ type, value }) => ({ dwBaseId: CoinType.getCoinItem(type), dwCount: value })),
  ...itemcost,
];

/** What it does outside battles. */
const effectOf = ({ desc: name, sattr }: GongFaTpl): ResultLine[] =>
  sattr.slice(0, 1).map(({ type, value }) => ({ key: -type, name, value, words: SpAttrType.toStr(type, value) }));

/**
 * Jobs "0|2" give the names of jobs 0 and 2 joined by "、". The two fixed strings are compared
 * whole, so "3|2|1|0" would be spelled out name by name.
 */
function ownersOf({ jobs }: GongFaTpl): string {
  if (jobs === NOBODY) return '';
  if (jobs === EVERYBODY) return '全体英雄享有';
  return `${jobs
    .split('|')
    .map((job) => CardJob.getName(Number(job)))
    .join('、')}英雄享有`;
}
