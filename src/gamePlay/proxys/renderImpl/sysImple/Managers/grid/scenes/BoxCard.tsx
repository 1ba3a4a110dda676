/*
 * Lays out a 120 by 120 box with one ItemBox at its corner, reachable as cardGrid.
 */
import { ItemBox } from '#kit';

export default (
  <box width={120} height={120}>
    <ItemBox var="cardGrid" x={0} y={0} />
  </box>
);
