import { PlacedDialog, place, WinList, whole } from '#kit';

const Log = ({ list, title, y }: { list: string; title: string; y: number }) => (
  <box {...place(56, y, 528, 340)} ground="ink">
    <picture skin="card-dark" {...whole} />
    <label {...place(24, 16, 480, 34)} size="name" bold text={title} />
    <WinList var={list} ground="ink" {...place(24, 58, 480, 262)} />
  </box>
);

/** Who won what at the mill. */
export default (
  <PlacedDialog title="抽奖记录" width={640} height={850}>
    <Log list="listSelfLog" title="我的" y={96} />
    <Log list="listSrvLog" title="大家的好运" y={450} />
  </PlacedDialog>
);
