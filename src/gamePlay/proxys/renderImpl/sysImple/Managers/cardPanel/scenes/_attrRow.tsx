/**
 * Name on the left; the value starts at 112 and ends at 244.
 */
export const AttrRow = (
  <box width={244} height={30} ground="ink">
    <label name="labName" x={0} y={0} width={110} size="second" tone="soft" />
    <label name="labValue" x={112} y={0} width={132} size="second" bold />
  </box>
);
