/*
 * Sorts the weekly packs by how many days off they are, and offers the first for a real payment.
 * Message 13.35 brings the ids already owned; that set, the player's level and the day then decide
 * both the red dots and the open panel. The order is worked out at each read, so no day is stored
 * that could go stale.
 */
import { afterTables, EconomySrv, ManagerBase, MyLogicData, RDBinder, ReChargeTpl, Time, TplTable } from '#game';
import { PfApi } from '#src/pf/PfApi';
import { jingxuanUI } from '#views';
import { ChoicenessTpl } from './ChoicenessTpl';

const WEEKLY = 1;
const SUNDAY = 7;
/** Red dots of its tab and of the frame. */
const TAB = 306;
const FRAME = 3;

/** A pack for each day of the week, once. */
export class DailyPickManager extends ManagerBase<jingxuanUI> {
  private _owned: ReadonlySet<number> = new Set();

  constructor() {
    super(jingxuanUI);
  }

  override get needsMoney(): boolean {
    return true;
  }

  protected override initManager(): void {
    const check = afterTables(this._checkTip);
    this.follow({
      '13.35': ({ infos }) => {
        // The message replaces the whole set, so an id it leaves out counts as not owned again.
        this._owned = new Set(infos.map(({ itemid }) => itemid));
        check.call(this);
      },
      '28.29': check,
      playerLevelChange: check,
    });
    this.followOpen({ '13.35': this._render, '28.29': this._render, playerLevelChange: this._render });
  }

  /** Those of the next seven days, today's first. Other events offer some without a day. */
  private get _packs(): readonly ChoicenessTpl[] {
    const today = Time.now.weekday || SUNDAY;
    // Days until the pack's day, from 0 to 6. On a Saturday (6), day 6 gives 7 % 7 = 0, day 7
    // gives 1 and day 1 gives 2; adding SUNDAY keeps the remainder from going negative.
    const ahead = ({ day }: ChoicenessTpl): number => (day - today + SUNDAY) % SUNDAY;
    const packs = TplTable.getTbl(ChoicenessTpl).getFlattenList();
    return packs.filter(({ day, type }) => type === WEEKLY && day > 0).toSorted((a, b) => ahead(a) - ahead(b));
  }
  private get _pack(): ChoicenessTpl | null {
    return this._packs[0] ?? null;
  }

  protected override initPanel(): void {
    this._ui.btnBuy.on('click', this, () => {
      const goods = ReChargeTpl.queryByID(this._pack?.rechargeid ?? 0);
      if (goods) EconomySrv.gotoPrepay(goods);
    });
  }
  protected override afterOpen(): void {
    this._render();
  }

  private _render(): void {
    const { _pack: pack, _ui } = this;
    if (!pack) return;
    const isOwned = this._owned.has(pack.id);
    _ui.labName.text = pack.name;
    _ui.labDesc.text = pack.desc;
    _ui.listItems.array = [...pack.goods];
    _ui.listNext.array = this._packs.slice(1);
    _ui.btnBuy.priceLabel = PfApi.getMe().rmb2PFMoneyDesc(ReChargeTpl.queryByID(pack.rechargeid)?.needMoney ?? 0);
    const isEarly = MyLogicData.getLevel() < pack.openLv;
    // Owned or too low a level hides the button, and the label takes its place; when both hold,
    // the text tells of the purchase.
    _ui.btnBuy.visible = !isOwned && !isEarly;
    _ui.labBought.visible = isOwned || isEarly;
    _ui.labBought.text = isOwned ? '今天的已买下' : `${pack.openLv}级后可买`;
  }

  private _checkTip(): void {
    const { _pack: pack } = this;
    const isOffered = !!pack && !this._owned.has(pack.id) && MyLogicData.getLevel() >= pack.openLv;
    for (const dot of [TAB, FRAME]) RDBinder.invite(this, dot, isOffered);
  }
}
