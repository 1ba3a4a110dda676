import { PlacedDialog, place, WinList } from '#kit';

/** What the player has taken. */
export default (
  <PlacedDialog title="我的福袋" width={640} height={760}>
    <WinList var="listLog" {...place(76, 104, 488, 590)} />
  </PlacedDialog>
);
