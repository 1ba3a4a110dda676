import type { Person, Row } from '#sample';
import { toBytes } from '#sample';

export const SERVER = { platID: 1, zoneID: 1 };

const amountOf = (text: string): number => Number(text.split('_')[1]);

/** One thing at an auction. */
export class Lot {
  price = 0;
  bidder: Person | null = null;
  soldAt = 0;
  /** Nobody wanted it. */
  isDropped = false;

  constructor(
    readonly id: number,
    readonly row: Row<'mydb_paimaihangitem_tbl'>,
  ) {}

  /** Whoever pays it has the thing at once. */
  get fullPrice(): number {
    return amountOf(this.row['一口价|s']);
  }

  get nextPrice(): number {
    return this.bidder ? this.price + amountOf(this.row['单次竞拍|s']) : amountOf(this.row['起拍价|s']);
  }

  /** So much of what it is paid with. */
  costOf(price: number): string {
    return `${this.row['单次竞拍|s'].split('_')[0]}_${price}`;
  }

  isLedBy({ id }: Person): boolean {
    return `${this.bidder?.id}` === `${id}`;
  }

  get info() {
    const { bidder } = this;
    return {
      itemOnlyID: this.id,
      saleID: this.row['拍卖编号|d'],
      price: this.price,
      isSaled: this.soldAt > 0,
      saleTime: this.soldAt,
      isLose: this.isDropped,
      auctionPlayer: bidder && { ...SERVER, playerID: bidder.id, nickName: toBytes(bidder.name) },
    };
  }
}
