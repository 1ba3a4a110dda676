import { PlacedDialog, place, WinList, whole } from '#kit';

/** What somebody got, line by line. */
export default (
  <PlacedDialog title="领取记录" width={640} height={700}>
    <box {...place(56, 96, 528, 530)} ground="ink">
      <picture skin="card-dark" {...whole} />
      <WinList var="listSelfLog" ground="ink" x={24} width={480} top={20} bottom={20} />
    </box>
  </PlacedDialog>
);
