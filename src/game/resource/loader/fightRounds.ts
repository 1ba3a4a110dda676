import { ByteBuffer, report } from '#engine';
import { decodeMessage } from '../../orv/netconnection/codec/decodeMessage';
import type { Messages } from '../../orv/netconnection/codec/Messages';

/** A battle record, as far as its rounds go. */
interface Fight {
  ver: number;
  rounds: unknown[];
  newrounds?: { rounds: unknown[] } | null;
  compressedrounds?: { compressdata: Uint8Array | null } | null;
}

/** From now on every battle record carries its rounds in the open, in whatever form they came. */
export function readFightRounds(messages: Messages): void {
  const record = messages.find('netData.pbFightResult');
  const packed = messages.find('netData.pbFightRounds');
  if (!record || !packed) return;
  record.decoded = (message) => {
    const fight = message as unknown as Fight;
    if (!fight.ver) return;
    const { compressdata } = fight.compressedrounds ?? {};
    if (!compressdata?.length) {
      fight.rounds = fight.newrounds?.rounds ?? fight.rounds;
      return;
    }
    try {
      const data = new ByteBuffer(compressdata);
      data.inflate();
      fight.rounds = (decodeMessage(packed, data.bytes) as unknown as Fight).rounds;
    } catch (error) {
      // A battle that can't be shown still has a result to ask for.
      fight.rounds = [];
      report('The rounds of a battle are damaged', error);
    }
  };
}
