import { boxtips1UI } from '#views';
import { ItemTool } from '../item/ItemTool';
import { TipsBase } from './TipsBase';

/** What a row of summoning says of its chest, as lists of items. */
interface ChestRewards {
  readonly rwdGreat: string;
  readonly rwdRare: string;
}

/** Shows what may come out of a chest, in two grades. */
export class RandomBoxRwdTip extends TipsBase<boxtips1UI, ChestRewards> {
  constructor() {
    super(boxtips1UI);
  }

  protected override renderInfo(): void {
    const { _info, _ui } = this;
    _ui.labTitle1.text = '【极品奖励】';
    _ui.labTitle2.text = '【高级奖励】';
    _ui.list1.array = ItemTool.splitAsItems(_info.rwdGreat);
    _ui.list2.array = ItemTool.splitAsItems(_info.rwdRare);
    this.fit(_ui.list1);
    this.fit(_ui.list2);
  }
}
