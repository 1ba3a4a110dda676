import { PlacedDialog, place, WinList } from '#kit';

/** What the player's cards have shown. */
export default (
  <PlacedDialog title="翻牌记录" width={640} height={760}>
    <WinList var="listSelfLog" {...place(76, 104, 488, 590)} />
  </PlacedDialog>
);
