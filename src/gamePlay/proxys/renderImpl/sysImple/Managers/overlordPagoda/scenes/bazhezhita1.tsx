/*
 * Lays out a titled dialog around one wrapped text, labAgeTip.
 */
import { PlacedDialog, place } from '#kit';

export default (
  <PlacedDialog width={640} height={340} title="玩法提示">
    <richText var="labAgeTip" {...place(72, 110, 496, 150)} size="body" wrap />
  </PlacedDialog>
);
