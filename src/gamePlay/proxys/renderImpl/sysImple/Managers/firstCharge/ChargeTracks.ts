import { BitTools, TplTable } from '#game';
import type { stLuxuryChargeInfo, stLuxuryChargeInfos } from '#netData';
import type { ChargeDay } from './ChargeDayCell';
import { LuxFirstChargeTpl } from './LuxFirstChargeTpl';

/** The days of a track. The last one is its grand gift. */
type Track = readonly LuxFirstChargeTpl[];

/** Gifts for seven days of logins, opened by what the player has paid: the tracks of the current edition. */
export class ChargeTracks {
  infos: readonly stLuxuryChargeInfo[] = [];
  /** 0 until the server has told. */
  qishu = 0;
  private _tpls: ReadonlyMap<number, Track> = new Map();

  take({ infos, ver }: stLuxuryChargeInfos): void {
    this.infos = infos;
    this.qishu = ver;
    this.build();
  }

  build(): void {
    const tracks = new Map<number, LuxFirstChargeTpl[]>();
    if (this.qishu)
      for (const row of TplTable.getTbl(LuxFirstChargeTpl).getFlattenList())
        if (row.qishu === this.qishu) tracks.set(row.type, [...(tracks.get(row.type) ?? []), row]);
    this._tpls = new Map([...tracks].sort(([a], [b]) => a - b));
  }

  /** By type. */
  get tpls(): ReadonlyMap<number, Track> {
    return this._tpls;
  }

  recordOf(type: number): stLuxuryChargeInfo | null {
    return this.infos[type - 1] ?? null;
  }

  /** A gift was claimed: the track has these bits now. */
  claimed(type: number, bitlog: number): void {
    this.infos = this.infos.map((info) => (info.type === type ? { ...info, bitlog } : info));
  }

  /** The player has paid enough, and a day has come that is not claimed. */
  hasGift(type: number): boolean {
    const record = this.recordOf(type);
    const track = this._tpls.get(type);
    if (!record || !track || record.realyb < record.needyb) return false;
    return 2 ** (Math.min(track.length, record.logindays) + 1) - 2 > record.bitlog;
  }

  daysOf(type: number): readonly ChargeDay[] {
    const record = this.recordOf(type);
    if (!record) return [];
    return (this._tpls.get(type) ?? []).map(({ days, rwds }) => ({
      days,
      rwds,
      type,
      needyb: record.needyb,
      hasGot: BitTools.getBitBoolean(record.bitlog, days),
      isPaid: record.realyb >= record.needyb,
      isReached: days <= record.logindays && record.realyb >= record.needyb,
    }));
  }
}
