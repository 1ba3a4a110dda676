import { CardTpl, ManagerBase, SysRef } from '#game';
import type { stSingleCardInfo } from '#netData';
import { single } from '../../../../../../kelto/framework/single';
import { Card } from './cardBase/Card';
import { Heroes } from './cardBase/Heroes';

declare module '#game' {
  interface LocalNotices {
    /** The player's heroes changed. */
    cardrefresh: null;
  }
}

/** Keeps the player's heroes as the server tells them. */
export class OwnHeroes extends ManagerBase {
  protected override initManager(): void {
    const heroes = single(Heroes);
    const set = (info: stSingleCardInfo): void => {
      const row = CardTpl.queryByID(info.cardid);
      if (row) heroes.set(info.cardonlyid, new Card(info, row));
    };
    const changed = (): void => SysRef.sendCall('cardrefresh', null);
    this.follow({
      '3.45': ({ cards }) => {
        heroes.clear();
        cards.forEach(set);
        changed();
      },
      '3.46': ({ cardinfo }) => {
        if (cardinfo) set(cardinfo);
        changed();
      },
      '3.21': ({ cardonlyids }) => {
        for (const id of cardonlyids) heroes.delete(id);
        changed();
      },
    });
  }
}
