import { Box, create, Label, RichText } from '#engine';
import type { ItemEntry, Reply } from '#game';
import { ItemTpl, ManagerBase, StrTools, SysRef, TimerServer, TplTable, UIStage } from '#game';
import { xunbao6UI } from '#views';
import { EscortCmd } from './EscortCmd';
import { EscortTpl } from './EscortTpl';
import { EscortOpt, lostOf, RecType } from './escortRules';

type Rec = Reply<'31.126'>['recinfos'][number];

const TEXTS: Readonly<Record<number, number>> = {
  [RecType.DEFENSEFAIL]: 2581, // 你的商队被&0&拦截，损失&1&
  [RecType.DEFENSESUCCESS]: 2582, // &0&拦截你的商队，没有得手
  [RecType.LOOTFAIL]: 2583, // 你拦截&0&的商队，没有得手
  [RecType.LOOTSUCCESS]: 2584, // 你成功拦截&0&的商队，获得&1&
};
const WIDTH = 592;
const HEAD = 40;
/** Of the sheet. */
const FULL = 960;
const EMPTY = 500;
const TIME = '#242424';
const GOODS = '#147558';

/** What has befallen convoys of the player, and others because of the player. */
export class EscortReport extends ManagerBase<xunbao6UI> {
  private _recs: readonly Rec[] = [];

  constructor() {
    super(xunbao6UI);
  }

  protected override initManager(): void {
    this.follow({
      [EscortCmd.MSG_ESCORTREC]: ({ recinfos }) => {
        this._recs = recinfos;
        this._render();
      },
    });
    // Others lie in wait while the player reads.
    this.followOpen({ [EscortCmd.MSG_ESCORTNEWREC]: this._ask });
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.htmlRec.vScrollBar.visible = false;
  }

  protected override afterOpen(): void {
    this._ask();
    this._render();
  }

  protected override afterClose(): void {
    this._forget();
  }

  private _ask(): void {
    this._forget();
    SysRef.escort.readNews();
    SysRef.escort.ask(EscortOpt.EOT_RECS);
  }

  private _forget(): void {
    for (const entry of [...this._ui._box.children]) entry.destroy();
    this._recs = [];
  }

  getName(goods: readonly ItemEntry[]): string {
    const text = goods
      .map(({ dwBaseId, dwCount }) => `${ItemTpl.queryByID(dwBaseId)?.name ?? ''}*${dwCount}，`)
      .join('');
    return text && StrTools.formatHTML(text, GOODS, 24);
  }

  /** Adds what isn't there yet; the latest stands first. */
  private _render(): void {
    if (!this.isOpen) return;
    const { _box, imgBg } = this._ui;
    for (const rec of this._recs.slice(_box.children.length)) _box.addChildAt(this._entryOf(rec), 0);
    imgBg.visible = !_box.children.length;
    this._ui.height = imgBg.visible ? EMPTY : FULL;
  }

  private _entryOf({ loss, quality, rectime, rectype, targetname }: Rec): Box {
    const { underline } = this._ui;
    const entry = create(Box, { width: WIDTH });
    const time = TimerServer.formatByMiniSec('[yy]-[mo]-[dd] [hh]:[mm]:[ss]', 1000 * rectime);
    entry.addChild(create(RichText, { width: WIDTH, innerHTML: StrTools.formatHTML(time, TIME, 26) }));
    const loot = TplTable.getTbl(EscortTpl).getTplInfo(quality)?.lootItem ?? [];
    const goods = loot.map((item) => ({ ...item, dwCount: lostOf(item.dwCount, loss) }));
    const words = TEXTS[rectype]
      ? StrTools.getLocalText(TEXTS[rectype], [StrTools.foreignText(targetname), this.getName(goods)])
      : '';
    const story = create(RichText, { width: WIDTH, y: HEAD, fontSize: 22, leading: 2, innerHTML: words });
    entry.addChild(story);
    entry.height = HEAD + story.textHeight;
    const { bgColor, height, width } = underline;
    entry.addChild(create(Label, { bgColor, width, height, y: 32 }));
    return entry;
  }
}
