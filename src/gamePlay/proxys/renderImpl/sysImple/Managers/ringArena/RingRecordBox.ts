import { OperType, RecordBox, SysRef } from '#game';
import type { RingFight } from './RecTip';

const CS_ARENA = 15;
/** The field itself leads back from a replay. */
const OWN_FIELD = 3;

/** A fight of a series in the ring, from the server's store. */
export class RingRecordBox extends RecordBox<RingFight> {
  override onPlay(): void {
    SysRef.videoManager.replay(CS_ARENA, this.dataSource.fightid, OWN_FIELD);
  }

  override onData(): void {
    SysRef.videoManager.replay(CS_ARENA, this.dataSource.fightid, OperType.STATUS);
  }
}
