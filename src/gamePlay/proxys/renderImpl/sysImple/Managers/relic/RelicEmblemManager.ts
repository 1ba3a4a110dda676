import type { AttrPair } from '#game';
import { AttrType, leadToMissing, MyLogicData, StrTools, TipsBase } from '#game';
import { shengyinUI } from '#views';
import type { RelicRecord } from './Relics';
import { Grade } from './relicRules';
import { RelicEmblemTpl } from './tpl/RelicEmblemTpl';
import type { RelicTpl } from './tpl/RelicTpl';

interface Shown {
  readonly info: RelicRecord;
  readonly tpl: RelicTpl;
}

/** An attribute of the emblem, and how high it can go for now. */
export interface EmblemAttr extends AttrPair {
  readonly max: number;
}

const FULL = 2103; // 灵纹已满级
const LEVEL = 2104; // 灵纹等级：&0&/&1&

/** Draws the emblem of a relic, a level at a time. */
export class RelicEmblemManager extends TipsBase<shengyinUI, Shown> {
  constructor() {
    super(shengyinUI);
  }

  protected override initPanel(): void {
    super.initPanel();
    this._ui.btnUse.on('click', this, () => {
      const { info, tpl } = this._info;
      const { now } = emblemOf(info);
      if (now) leadToMissing([now.cost]);
      this.sendRpcNotice('3.52', { index: tpl.id, gradetype: Grade.EMBLEM, parm1: 1 });
    });
  }

  /** With what has changed, if it is open. */
  override refresh(info: Shown | unknown = null): void {
    if (!this.isOpen) return;
    if (isShown(info)) this._info = info;
    super.refresh();
  }

  protected override renderInfo(): void {
    const { info, tpl } = this._info;
    const { _ui } = this;
    const { cap, now, rows, top } = emblemOf(info);
    const isFull = cap <= info.sylev && cap === top;
    _ui.labName.text = tpl.name;
    _ui.labDesc.text = isFull ? StrTools.getLocalText(FULL) : StrTools.getLocalText(LEVEL, [info.sylev, cap]);
    _ui.boxCost.visible = !isFull;
    if (now && !isFull) _ui.boxCost.setItem(now.cost);
    const held = AttrType.toDic(now?.attrs ?? []);
    // At the cap of 0 nothing stands there yet: the first emblem shows what is to come.
    const goal = rows[cap]?.attrs.length ? rows[cap] : rows[1];
    _ui.listAttrs.array = (goal?.attrs ?? []).map(
      ({ type, value }): EmblemAttr => ({ type, value: held[type]?.value ?? 0, max: value }),
    );
    _ui.labNeeds.text = !isFull && cap <= info.sylev ? `法器达到${now?.relicLev ?? 0}级后可以继续` : '';
    _ui.btnUse.disabled = cap <= info.sylev;
  }

  /** Whether it can be raised now. */
  checkTip(relic: RelicRecord | undefined): boolean {
    if (!relic) return false;
    const { cap, now, top } = emblemOf(relic);
    return !!now && cap > relic.sylev && cap !== top && !MyLogicData.isNotEnough([now.cost]);
  }
}

function emblemOf({ index, lev, sylev }: RelicRecord) {
  const rows = RelicEmblemTpl.ofRelic(index);
  const top = rows.at(-1)?.level ?? 0;
  const reached = rows.findLast(({ relicLev }) => relicLev <= lev);
  return { rows, top, now: rows[sylev], cap: reached ? Math.min(top, reached.level + 1) : 0 };
}

const isShown = (info: unknown): info is Shown => !!info && typeof info === 'object' && 'tpl' in info;
