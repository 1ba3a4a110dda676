import type { SkEffect } from '#game';
import { AttrType, linesOf, ResGetTools, TipsBase } from '#game';
import { shenqijihuoUI } from '#views';
import { RelicTpl } from './tpl/RelicTpl';
import { RelicUpTpl } from './tpl/RelicUpTpl';

const LIGHT = 'shengxingchenggong';

/** A relic is active now. Any tap closes it. */
export class RelicActedTip extends TipsBase<shenqijihuoUI, { readonly index: number }> {
  private _light: SkEffect | null = null;

  constructor() {
    super(shenqijihuoUI);
  }

  protected override initPanel(): void {
    super.initPanel();
    this._ui.on('click', this, this.closeMe);
  }

  protected override renderInfo(): void {
    const { index } = this._info;
    const tpl = RelicTpl.of(index);
    this._ui.boxRelic.dataSource = { tpl };
    this._ui.boxRelic.nodes.icon.resID = tpl.portRes;
    this._ui.listAttr.array = linesOf(AttrType.getRoundAttrs(RelicUpTpl.of(index, 1)?.attrs ?? []));
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._light?.destroy();
    this._light = ResGetTools.playOpenLoopSkEffect(LIGHT, this._ui.boxEff, 'shenqi_open', 'shenqi_loop');
  }

  protected override afterClose(): void {
    super.afterClose();
    this._light?.destroy();
    this._light = null;
  }
}
