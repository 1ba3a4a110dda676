import type { AttrPair } from '#game';
import { AttrType, StrTools, TipsBase } from '#game';
import { shenqishengjiUI } from '#views';
import { RelicTpl } from './tpl/RelicTpl';
import { RelicUpTpl } from './tpl/RelicUpTpl';

interface Rise {
  readonly index: number;
  readonly prev: number;
  readonly next: number;
}
export interface RisenAttr extends AttrPair {
  readonly before: number;
}

const RAISED = 985; // &0&升级成功

/** A relic has reached a higher level. */
export class RelicUpTip extends TipsBase<shenqishengjiUI, Rise> {
  constructor() {
    super(shenqishengjiUI);
  }

  protected override initPanel(): void {
    super.initPanel();
    this._ui.on('click', this, this.closeMe);
  }

  protected override renderInfo(): void {
    const { index, next, prev } = this._info;
    const { _ui } = this;
    _ui.labName.text = StrTools.getLocalText(RAISED, [RelicTpl.of(index).name]);
    _ui.labLev1.text = `${prev}级`;
    _ui.labLev2.text = `${next}级`;
    const before = AttrType.toDic(RelicUpTpl.of(index, prev)?.attrs ?? []);
    _ui.listAttrs.array = (RelicUpTpl.of(index, next)?.attrs ?? []).map(
      (attr): RisenAttr => ({ ...attr, before: before[attr.type]?.value ?? 0 }),
    );
  }
}
