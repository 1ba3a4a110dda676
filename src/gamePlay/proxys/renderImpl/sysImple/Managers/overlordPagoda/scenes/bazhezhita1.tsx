import { PlacedDialog, place } from '#kit';

export default (
  <PlacedDialog width={640} height={380} title="玩法提示">
    <picture skin="card-dark" {...place(56, 100, 528, 208)} />
    <richText var="labAgeTip" {...place(80, 124, 480, 160)} color="#e5d9c9" size="body" wrap />
  </PlacedDialog>
);
