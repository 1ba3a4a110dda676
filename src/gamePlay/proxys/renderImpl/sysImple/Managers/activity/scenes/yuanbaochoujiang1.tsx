/*
 * Lays out two equal cards of lottery records, the player's own above everybody's.
 */
import { PlacedDialog, place, WinList } from '#kit';

/**
 * Each card is 340 high: the first ends at 436, 14 above the next.
 */
const Records = ({ list, title, y }: { list: string; title: string; y: number }) => (
  <picture skin="card" {...place(56, y, 528, 340)}>
    <label {...place(24, 14, 480, 34)} size="name" bold text={title} />
    <WinList var={list} ground="ink" {...place(24, 56, 480, 268)} />
  </picture>
);

/** Who won what in a lottery. */
export default (
  <PlacedDialog title="所得记录" width={640} height={850}>
    <Records list="listSelfLog" title="我的" y={96} />
    <Records list="listSrvLog" title="大家的好运" y={450} />
  </PlacedDialog>
);
