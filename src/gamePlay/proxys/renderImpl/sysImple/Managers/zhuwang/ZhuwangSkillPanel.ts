import {
  AttrType,
  CardSkillTpl,
  ManagerBase,
  OptionPanel,
  SendMsgTools,
  SkillTpl,
  SysRef,
  TplTable,
  UIStage,
} from '#game';
import { zhengba9UI } from '#views';
import { PREPARED, ZhuwangAsk } from './zhuwangRules';

/** "气血+400" */
export const effectOf = (art: SkillTpl | null): string =>
  AttrType.splitAsPair(art?.attrs ?? '')
    .map(({ type, value }) => `${AttrType.toName(type, false)}+${AttrType.toStr(type, value)}`)
    .join(' ');

/** The arts that are prepared for all teams: one goes into a place, or makes room for another. */
export class ZhuwangSkillPanel extends ManagerBase<zhengba9UI> {
  /** What happens with the one that is chosen, if one is. */
  private _done: ((place: number) => void) | null = null;
  private _most = 0;
  private _now = 0;

  constructor() {
    super(zhengba9UI);
  }

  protected override initManager(): void {
    this.followOpen({ '65.2': this._render });
  }

  prepare(): void {
    this._done = null;
    this.openMe();
  }

  /** For a place that takes a quality at most; `now` is there already. Places count from 1, 0 leaves it free. */
  choose(now: number, most: number, done: (place: number) => void): void {
    this._done = done;
    this._most = most;
    this._now = now;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.btnClear.on('click', this, () => this._finish(0));
  }

  protected override afterOpen(): void {
    this._render();
  }

  /** False when nothing is being chosen. */
  take(place: number): boolean {
    if (!this._done) return false;
    if ((CardSkillTpl.queryByIDNLevel(this._arts[place], 1)?.quality ?? 0) > this._most)
      SendMsgTools.message('这门绝学太深，这里放不下');
    else this._finish(place + 1);
    return true;
  }

  /** Another art comes in its place. */
  change(place: number): void {
    const all = TplTable.getTbl(CardSkillTpl).getFlattenList();
    const others = [...new Set(all.map(({ id }) => id))].filter((id) => !this._arts.includes(id));
    const options = others.map((id) => {
      const art = SkillTpl.queryByIDNLevel(id, 1);
      return { name: art?.name ?? '', words: effectOf(art) };
    });
    OptionPanel.getMe().choose('换成哪一门', options, (index) =>
      this.sendRpcNotice('65.1', { type: ZhuwangAsk.ARTS, arts: this._arts.with(place, others[index]) }),
    );
  }

  private get _arts(): readonly number[] {
    return SysRef.zhuwang.info?.arts ?? [];
  }

  private _finish(place: number): void {
    const done = this._done;
    this.closeMe();
    done?.(place);
  }

  private _render(): void {
    const { btnClear, labHint, listArt } = this._ui;
    btnClear.visible = !!this._done && this._now > 0;
    labHint.text = this._done ? '点一门绝学放进队伍' : '备好八门，每支队伍从中挑选';
    listArt.array = Array.from({ length: PREPARED }, (_, itemid) => ({
      info: { itemid },
      art: SkillTpl.queryByIDNLevel(this._arts[itemid], 1),
    }));
  }
}
