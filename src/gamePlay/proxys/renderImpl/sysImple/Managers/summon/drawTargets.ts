import { readItemTemplate } from '#src/gamePlay/proxys/logicImpl/readItemTemplate';
import type { DrawTarget } from '../activity/CardTableRwdBox';
import { DaBiaoTpl } from './DaBiaoTpl';

const REACHED = 1;
const CLAIMED = 2;

/** What so many draws of a pool bring, by the entry of its event; `prizes` is how the server says they stand. */
export const drawTargets = (
  mainID: number,
  choukaType: number,
  prizes: readonly { readonly state: number }[],
): readonly DrawTarget[] =>
  (DaBiaoTpl.queryByMainId(mainID)?.rwds.split('|') ?? []).map((goal, i) => {
    const [count, dwBaseId, dwCount] = goal.split('_').map(Number);
    const state = prizes[i]?.state ?? 0;
    return {
      ...readItemTemplate({ dwBaseId, dwCount }),
      count,
      choukaType,
      mainID,
      canGet: state >= REACHED,
      hasGet: state === CLAIMED,
    };
  });
