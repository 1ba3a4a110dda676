/** What begins soon or runs now, above the roofs of the city. */
export default (
  <box width={408} height={64} hitArea={[0, 0, 408, 64]} ground="ink">
    <picture skin="plate" left={0} right={0} top={0} bottom={0} />
    <picture var="imgIcon" x={44} y={4} width={56} height={56} />
    <label var="labName" x={108} y={4} width={260} height={30} size="second" tone="gilt" bold />
    <richText var="labContent" x={108} y={34} width={290} height={26} size="note" />
  </box>
);
