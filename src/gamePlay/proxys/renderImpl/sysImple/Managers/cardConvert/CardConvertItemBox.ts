import { Box } from '#engine';
import type { Card, ItemRecord } from '#game';
import { CardTool, SysRef } from '#game';

/** A place for a hero, or something that is fixed. */
interface ConvertItem {
  readonly item: ItemRecord | null;
  readonly card: Card | null;
  /** The player chooses what stands here. */
  readonly choose?: () => void;
  /** That is what the player does now. */
  readonly isHere?: boolean;
}

/** What a conversion takes or gives. A hero to be had shows what they can do. */
export class CardConvertItemBox extends Box<ConvertItem> {
  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, () => this.dataSource?.choose?.());
    this.nodes.ctn.clickFunc(() => {
      const { Cp: cp, Tpl: tpl } = CardTool.getNewCard(this._hero);
      SysRef.cardInfo.showCard({ tpl, cp });
    });
  }

  override set dataSource(entry: ConvertItem) {
    super.dataSource = entry;
    if (!entry) return;
    const { card, choose, isHere = false, item } = entry;
    const icon = this.nodes.ctn;
    icon.canOperate = !choose;
    icon.isFun = this._hero > 0;
    icon.dataSource = card ? { dwBaseId: 0, dwCount: 1, card } : item;
    this.nodes.imgAdd.visible = !!choose && !card;
    const here = this.nodes.imgHere;
    if (here) here.visible = isHere;
  }

  /** Its form, where it is fixed. */
  private get _hero(): number {
    return this.dataSource?.item?.baseInfo.cardID ?? 0;
  }
}
