import { GamePlayTpl, openPanel, RDBinder, RDType } from '#game';
import type { zhandou1UI } from '#views';
import { neighbours } from './neighbours';

/** What the button of a free call shows. */
export interface FreeSummon {
  /** Its picture. */
  readonly res: string;
  readonly first: boolean;
  readonly show: boolean;
  readonly desc: string;
}

const CALLS = 858; // 百鸣礼一共送多少次鸣钟
const SEVEN_DAYS = 7;

/** Calls that cost nothing stand beside the hunt, as long as their features offer them. */
export class SummonButtons {
  private _ui: zhandou1UI | null = null;
  private _free: FreeSummon | null = null;
  private _daynum = SEVEN_DAYS;
  private _rd = false;

  bind(ui: zhandou1UI): void {
    this._ui = ui;
    RDBinder.bindRD(ui.imgTipFree, RDType.FREE_SUMMON);
    ui.btnFree.on('click', this, () => openPanel(neighbours.freeSummonManager ?? null));
    ui.btnFree1.on('click', this, () => openPanel(neighbours.hundredcigarettes));
    this.renderFreeSummon();
    this.renderFreeSummon1();
  }

  setFreeSummonVis(info: FreeSummon): void {
    this._free = info;
    this.renderFreeSummon();
  }

  /** Day 0 is the first; from 7 on it is over. */
  setSevenDays(daynum: number, rd: boolean): void {
    this._daynum = daynum;
    this._rd = rd;
    this.renderFreeSummon1();
    if (daynum >= SEVEN_DAYS) neighbours.hundredcigarettes.closeMe();
  }

  private renderFreeSummon(): void {
    const { _free, _ui } = this;
    if (!_ui) return;
    _ui.btnFree.visible = _free?.show ?? false;
    if (!_free) return;
    _ui.btnFree.skin = _free.res;
    _ui.labFree.text = _free.desc;
  }

  /** It takes the other one's place. */
  private renderFreeSummon1(): void {
    const { _daynum, _rd, _ui } = this;
    if (!_ui) return;
    const isOpen = _daynum < SEVEN_DAYS;
    _ui.btnFree1.visible = isOpen;
    _ui.imgTipFree1.visible = _rd;
    if (!isOpen) return;
    _ui.btnFree.visible = false;
    _ui.btnFree1.skin = _daynum ? 'ui/zhandou/img_slzx4.png' : 'ui/zhandou/img_slzx3.png';
    _ui.labFree1.text = `${_daynum ? _daynum + 1 : GamePlayTpl.queryValueByID(CALLS)}`;
  }
}
