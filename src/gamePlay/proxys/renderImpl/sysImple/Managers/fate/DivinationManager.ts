/*
 * Runs the table on which charms are drawn, then taken or sold. '3.67' brings the diviner who
 * reads now and the charms that lie there; `_told` keeps both, and `_show` draws everything from
 * them. Clicks change nothing here but send '3.65': `_pay` for what costs something, `_act` for
 * what is done with charms on the table. A refusal comes back as '3.66'.
 */
import type { Odds, Reply } from '#game';
import {
  EventSoundRes,
  ItemTpl,
  ManagerBase,
  ModelBox,
  mayBuy,
  percentOf,
  SendMsgTools,
  SysRef,
  TplTable,
  UIStage,
} from '#game';
import { zhanbuUI } from '#views';
import type { Charm } from './Charm';
import { qualityOf, readCharm } from './Charm';
import { PASSES_ON, seenBy } from './divinerPools';
import { FateBagTips } from './FateBagTips';
import { FateTips } from './FateTips';
import { DivinationTpl } from './tpl/DivinationTpl';
import { FateTpl } from './tpl/FateTpl';

/** What can be asked of the diviners. */
export const DivineAct = { DIVINE: 0, GET_LUCK: 1, GET_BACK: 2, SELL: 3, CRAZY: 4 } as const;

/** A refusal: the player makes room first. */
const FULL = 3;
/**
 * Unlike `FULL`, which is also checked before sending, this one is known from the answer alone;
 * `_refused` then opens the bag.
 */
const BAG_FULL = 4;
/** Signs that lie there at most. */
const TABLE = 20;

/** Of no use but to be sold or eaten. */
const PLAIN = 0;

/** Draws charms: who reads well calls the next diviner, who sees further. */
export class DivinationManager extends ManagerBase<zhanbuUI> {
  /**
   * Taps and the positions that `_act` sends are indexes into this array, so sort a copy if
   * another order is needed.
   */
  private _bag: readonly Charm[] = [];
  private _diviner = 1;

  constructor() {
    super(zhanbuUI);
  }

  protected override initManager(): void {
    this.follow({ '3.67': this._told });
    this.followOpen({
      '3.66': ({ thecode }) => thecode && this._refused(thecode),
      updateBagWealth: this._show,
    });
  }

  protected override initPanel(): void {
    const { btnCrazy, btnDivine, btnLuck, btnSell, btnTake, listBag } = this._ui;
    // The hero waits below.
    UIStage.getMe().setFree(this);
    listBag.on('select', this, (index: number) => {
      // Cleared so that the same charm can be tapped again. An index of -1 finds no charm and
      // opens nothing.
      listBag.selectedIndex = -1;
      const charm = this._bag[index];
      if (charm) FateTips.getMe().openDrawn(charm, () => this._act(DivineAct.GET_BACK, [charm]));
    });
    // A function, so that the odds are worked out when asked for, with the diviner of that moment.
    this._ui.btnOdds.odds = () => this._odds;
    btnDivine.on('click', this, () => this._pay(DivineAct.DIVINE));
    btnCrazy.on('click', this, () => this._pay(DivineAct.CRAZY));
    btnLuck.on('click', this, () => this._pay(DivineAct.GET_LUCK));
    btnTake.on('click', this, () => this._act(DivineAct.GET_BACK, this._bag));
    btnSell.on('click', this, () => this._act(DivineAct.SELL, this._plain));
  }

  protected override afterOpen(): void {
    SysRef.soundCtrl.playEffectSound(EventSoundRes.DIVINE_OPEN, true);
    this._show();
  }

  /** Of whoever reads now. */
  private get _odds(): Odds {
    // Charms are drawn at level 1. Rows of higher levels would count the same charm several times.
    const kinds = TplTable.getTbl(FateTpl)
      .getFlattenList()
      .filter(({ level }) => level === 1)
      .map(({ id, isFairy }) => ({ id, quality: ItemTpl.queryByID(id)?.quality ?? 0, isFairy: !!isFairy }));
    // With diviner 2 these are rows 2 and 3. The last diviner has no next one, and the sentence
    // about passing on stays empty.
    const [now, next] = [0, 1].map((i) => TplTable.getTbl(DivinationTpl).getTplInfo(this._diviner + i));
    const sure = next ? `每签有${percentOf(PASSES_ON)}的机会请到${next.name}，否则从头来` : '';
    return { chances: now ? seenBy(now.quality, kinds) : [], sure };
  }

  /**
   * Charms that are there to feed others stay out even if their quality is 0, so the sell button
   * leaves them on the table.
   */
  private get _plain(): readonly Charm[] {
    return this._bag.filter((charm) => qualityOf(charm) === PLAIN && !charm.row.isExpProp);
  }

  /**
   * Kept while the panel is closed too, because `afterOpen` draws from these fields without asking
   * for them.
   */
  private _told({ diviner, items }: Reply<'3.67'>): void {
    this._diviner = diviner || 1;
    this._bag = items.flatMap(({ itemid }) => readCharm({ baseId: itemid, level: 1 }) ?? []);
    if (this.isOpen) this._show();
  }

  private _refused(code: number): void {
    SendMsgTools.msgByOper('3.66', code);
    if (code === BAG_FULL) FateBagTips.getMe().openMe();
  }

  private _show(): void {
    const { _ui } = this;
    const diviners = TplTable.getTbl(DivinationTpl).getFlattenList();
    const now = diviners.find(({ id }) => id === this._diviner);
    const next = diviners.find(({ id }) => id === this._diviner + 1);
    _ui.listDiviner.array = diviners.map((row) => ({ row, isNow: row === now }));
    // Ten signs in a row cost what each of their readers asks.
    _ui.labHint.text = next ? `签准了，${next.name}接手，每签${next.costDiv[0].dwCount}灵贝` : '再没有人看得更远了';
    if (now) {
      _ui.costDivine.setItem(now.costDiv[0]);
      // The face and the figure of somebody have the same number.
      _ui.boxNow.getComponent(ModelBox).show(now.res.replace(/\D/g, ''));
    }
    // Luck has a price in the row of the next diviner, so the box hides when there is no next one
    // or that row names no cost.
    _ui.boxLuck.visible = !!next?.costFate.length;
    if (next?.costFate[0]) _ui.costLuck.setItem(next.costFate[0]);
    _ui.listBag.array = this._bag.map((charm) => ({ charm, wearer: '' }));
    _ui.btnTake.disabled = !this._bag.length;
    _ui.btnSell.disabled = !this._plain.length;
  }

  private _pay(opttype: number): void {
    const row = (id: number) => TplTable.getTbl(DivinationTpl).getTplInfo(id);
    // Luck costs the `costFate` of the next diviner, the other acts the `costDiv` of the present
    // one: with diviner 2, luck is paid by row 3 and a sign by row 2.
    const cost = opttype === DivineAct.GET_LUCK ? row(this._diviner + 1)?.costFate : row(this._diviner)?.costDiv;
    // With 20 charms on the table no more can be drawn. Luck is not held up by a full table.
    const isFull = opttype !== DivineAct.GET_LUCK && this._bag.length >= TABLE;
    // Without a row there is no cost, and nothing is sent, as for luck when the last diviner
    // reads.
    if (cost && mayBuy(isFull && ['3.66', FULL], cost)) this.sendRpcNotice('3.65', { opttype, itempos: [] });
  }

  private _act(opttype: number, charms: readonly Charm[]): void {
    // Looked up by identity, so the charms have to come from the present `_bag`. If it holds a, b
    // and c, then a and c are sent as positions 0 and 2. An empty choice sends nothing.
    const itempos = charms.map((charm) => this._bag.indexOf(charm));
    const itemids = charms.map(({ baseId }) => baseId);
    if (itempos.length) this.sendRpcNotice('3.65', { opttype, itempos, itemids });
  }
}
