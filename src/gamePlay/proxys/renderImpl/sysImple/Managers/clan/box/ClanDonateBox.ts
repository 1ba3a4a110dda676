/*
 * Shows one kind of donation and sends the request for it. The option stays a string in
 * `dataSource`, and the getters parse it anew at each use, so the display and the tap work from
 * the same numbers. The colour of the price is set on filling, while the tap compares with what
 * the player owns by then.
 */
import { Box } from '#engine';
import { CoinIcon, MyLogicData, StrTools, SysRef, setTexts, tellShort, ViewSwitcher, WealthType } from '#game';
import { donationsLeft } from '../donationsLeft';

const LACKS = '#C42424';
const ENOUGH = '#242424';
/** Texts of the kinds. */
const names: Readonly<Record<number, number>> = { 1: 1682, 2: 1683, 5: 1684 };

/** A kind of donation, given as "kind-price|contribution|funds/place". */
export class ClanDonateBox extends Box<string> {
  private static readonly _donateArr: string[] = [];

  static init(): void {
    // Setting slot 5 alone makes the length 6, so the texts are looked up only once for all boxes.
    if (ClanDonateBox._donateArr.length) return;
    for (const [kind, text] of Object.entries(names))
      ClanDonateBox._donateArr[Number(kind)] = StrTools.getLocalText(text);
  }

  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnCon.on('click', this, this._donate);
  }

  override set dataSource(option: string) {
    super.dataSource = option;
    if (!option) return;
    ClanDonateBox.init();
    const [kind, cost, contribution, funds] = this._numbers;
    this.nodes.baoxiang.getComponent(ViewSwitcher).changeView(`bg${option.split('/')[1]}`);
    const price = this.nodes.cost;
    price.nodes.imgIcon.getComponent(CoinIcon).coinType = this._coin;
    const value = price.nodes.val;
    value.text = StrTools.getCurrencyStr(cost);
    value.color = this._owned < cost ? LACKS : ENOUGH;
    // Must follow the new text, since `textWidth` depends on it.
    price.width = value.x + value.textWidth;
    const texts = { contri: contribution, exp: funds, donateName: ClanDonateBox._donateArr[kind] };
    setTexts(this.nodes, texts);
    this.nodes.btnCon.disabled = donationsLeft() <= 0;
  }

  /** Large gifts are a kind of their own, and cost jade, too. */
  private get _coin(): number {
    // The kind itself is compared with a coin type; any kind other than `WealthType.GOLD` is
    // priced in jade.
    return this._numbers[0] === WealthType.GOLD ? WealthType.GOLD : WealthType.YB;
  }

  private get _owned(): number {
    return this._coin === WealthType.GOLD ? MyLogicData.MyGold : MyLogicData.MyYB;
  }

  private get _numbers(): number[] {
    // "1-500|60|20/2" loses its "/2" first and then gives [1, 500, 60, 20].
    return this.dataSource.split('/')[0].split(/[-|]/).map(Number);
  }

  private _donate(): void {
    const [kind, cost] = this._numbers;
    if (this._owned >= cost) SysRef.sendRpcNotice('6.42', { nType: kind });
    else tellShort(this._coin);
  }
}
