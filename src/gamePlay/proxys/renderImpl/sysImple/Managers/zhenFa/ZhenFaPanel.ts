import { SendMsgTools, SysRef, TipsBase } from '#game';
import { zhenfa1UI } from '#views';
import { ZhenFaActTpl } from './ZhenFaActTpl';
import type { ArrayEntry, ZhenFaChangeBox } from './ZhenFaChangeBox';

interface Asked {
  /** The editor of the line-up: it keeps the choice. */
  readonly man: { setZhenfa(fmtType: number, type: number): void };
  readonly fmtType: number;
  /** What the line-up has; 0 is none. */
  readonly zhenFa: number;
}

const TAKEN = 945; // 装备成功
const REMOVED = 959; // 已卸下
const GAP = 12;

/** Chooses the battle array of a line-up. */
export class ZhenFaPanel extends TipsBase<zhenfa1UI, Asked> {
  constructor() {
    super(zhenfa1UI);
  }

  get info(): Asked {
    return this._info;
  }

  protected override renderInfo(): void {
    const { boxEquip, listRelic } = this._ui;
    const entries = ZhenFaActTpl.all().map((tpl) => this._entryOf(tpl));
    const worn = entries.find(({ equip }) => equip);
    boxEquip.visible = !!worn;
    if (worn) (boxEquip.children[0] as ZhenFaChangeBox).dataSource = { ...worn, act: true };
    const bottom = listRelic.y + listRelic.height;
    listRelic.y = worn ? boxEquip.y + boxEquip.height + GAP : boxEquip.y;
    listRelic.height = bottom - listRelic.y;
    listRelic.array = entries
      .filter(({ equip, tpl }) => !equip && tpl.canAct)
      .sort((a, b) => Number(b.act) - Number(a.act) || a.tpl.index - b.tpl.index);
  }

  private _entryOf(tpl: ZhenFaActTpl): ArrayEntry {
    return {
      tpl,
      lev: SysRef.cardFormatManager.zhenfaLev,
      act: SysRef.zhenFaManager.isAct(tpl.type),
      equip: tpl.type === this._info.zhenFa,
      choose: (type) => this._choose(type),
    };
  }

  private _choose(type: number): void {
    const { fmtType, man } = this._info;
    man.setZhenfa(fmtType, type);
    this.closeMe();
    SendMsgTools.messageLocalText(type ? TAKEN : REMOVED);
  }
}
