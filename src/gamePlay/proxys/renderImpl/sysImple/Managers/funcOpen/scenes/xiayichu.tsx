/** What opens next, and when, above the roofs of the city. */
export default (
  <box width={408} height={64} ground="ink" mouseEnabled={false}>
    <picture skin="plate" left={0} right={0} top={0} bottom={0} />
    <label var="labName" x={56} y={4} width={120} height={30} size="second" tone="gilt" bold />
    <label var="labWhen" x={146} y={4} width={212} height={30} size="note" bold textAlign="right" />
    <label var="labDesc" x={56} y={34} width={342} height={26} size="note" />
  </box>
);
