import type { Card } from '#game';
import { GamePlayTpl, leadToMissing, ManagerBase, RoleBox, SysRef } from '#game';
import { yuanlishuijing1UI } from '#views';
import { CrystalAsk } from './CrystalAsk';
import type { Seat } from './CrystalSeat';
import { LevStateCD } from './LevStateCD';
import { LevStateConsecrate } from './LevStateConsecrate';
import { LevStateRemove } from './LevStateRemove';
import { LevStateUnlock } from './LevStateUnlock';
import { placePrice, SHARD } from './places';

const COOLING = 902; // 共鸣水晶取下英雄后，格子冷却的秒数
/** Places of the five, the highest in the middle. */
const ORDER = [2, 1, 3, 0, 4] as const;

/** Five heroes hold the crystal up; those in its places have its level. */
export class CrystalLevel extends ManagerBase<yuanlishuijing1UI> {
  constructor() {
    super(yuanlishuijing1UI);
  }

  protected override initManager(): void {
    this.followOpen({
      crystalChanged: this.renderPanel,
      cardrefresh: this.renderPanel,
      petRefresh: this.renderPanel,
      updateBagWealth: this._renderCost,
      itemCmdUpdateBagItem: this._renderCost,
    });
  }

  renderPanel(): void {
    const { _ui } = this;
    const { bearers, isBorne, level, lifts, next, seats } = this._crystal;
    _ui.labLevel.text = `${level}`;
    for (const [i, place] of ORDER.entries()) this._showBearer(place, bearers[i] ?? null);
    // Few stars hold some back.
    const lifted = seats.filter(({ card }) => card?.Level === lifts).length;
    _ui.labLifted.text = lifted ? `${lifted}位英雄同为${lifts}级` : `放入的英雄，升到${lifts}级`;
    _ui.btnUp.disabled = !next || !isBorne;
    _ui.labHint.visible = !next || !isBorne;
    _ui.labHint.text = next ? '先提升等级最低的那位基石英雄' : '水晶已经长成';
    _ui.boxCost.visible = !_ui.labHint.visible;
    _ui.listSlot.array = seats;
    this._renderCost();
  }

  protected override initPanel(): void {
    const { _ui } = this;
    _ui.btnUp.on('click', this, () => {
      leadToMissing(this._crystal.next?.upCost ?? []);
      this._ask(CrystalAsk.RAISE);
    });
    _ui.listSlot.on('select', this, (index: number) => {
      const seat = _ui.listSlot.array[index];
      _ui.listSlot.selectedIndex = -1;
      if (seat) this._tap(seat);
    });
  }

  protected override afterOpen(): void {
    this.renderPanel();
  }

  private get _crystal() {
    return SysRef.levelShareMaster.crystal;
  }

  private _ask(type: number, place = 0, hero = 0): void {
    this.sendRpcNotice('58.1', { type, place, hero });
  }

  private _renderCost(): void {
    const { upCost = [] } = this._crystal.next ?? {};
    // Every twentieth level takes a third one.
    for (const i of [0, 1, 2] as const) {
      const box = this._ui[`boxCost${i}`];
      box.visible = i < upCost.length;
      if (upCost[i]) box.setItem(upCost[i]);
    }
  }

  private _showBearer(place: (typeof ORDER)[number], card: Card | null): void {
    const box = this._ui.boxBearers.nodes[`bearer${place}`];
    box.visible = card !== null;
    box.nodes.model.getComponent(RoleBox).setModelId = card?.panelModel ?? 0;
    box.nodes.labLev.text = card ? `${card.Level}级` : '';
  }

  private _tap({ avT, card, index, locknum, own }: Seat): void {
    if (card)
      LevStateRemove.getMe().ask({ card, own, cooling: this._cooling, sure: () => this._ask(CrystalAsk.TAKE, index) });
    else if (index >= locknum)
      LevStateUnlock.getMe().ask(
        { dwBaseId: SHARD, dwCount: placePrice(locknum) },
        () => this._ask(CrystalAsk.OPEN),
        index === locknum,
      );
    else LevStateCD.getMe().orElse(avT, () => this._ask(CrystalAsk.COOL, index)) || this._choose(index);
  }

  private get _cooling(): number {
    return GamePlayTpl.queryValueByID(COOLING);
  }

  private _choose(place: number): void {
    const { bearers, outside } = this._crystal;
    const heroes = outside.filter((card) => !bearers.includes(card) && !card.Data.own);
    LevStateConsecrate.getMe().choose({
      title: '放入英雄',
      heroes,
      sure: (card) => this._ask(CrystalAsk.PUT, place, card.OnlyID),
    });
  }
}
