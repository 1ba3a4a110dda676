import type { ActivityImpl } from '#game';
import { ActFrameManager, ActivityType, RDType } from '#game';
import { xianshizhuUI } from '#views';
import { CardTable } from './CardTable';

const TABLE = 14;
const BOSS = 110;

/** All about new heroes. Events of other features name this window as theirs. */
export class NewCardFrame extends ActFrameManager<xianshizhuUI> {
  readonly MainID = [ActivityType.NEW_CARD];
  readonly ButtonID = 46;
  readonly RdType = RDType.NEW_CARD;
  readonly cardTable: CardTable;

  constructor() {
    super(xianshizhuUI);
    this.cardTable = new CardTable(ActivityType.NEW_CARD, TABLE, this);
  }

  /** The boss of the lantern fair, with the damage of the last fight. */
  get nyCSBoss(): (ActivityImpl & { readonly _dmg: number }) | undefined {
    return this.id2Open[ActivityType.NEW_CARD][BOSS] as ActivityImpl & { readonly _dmg: number };
  }
}
