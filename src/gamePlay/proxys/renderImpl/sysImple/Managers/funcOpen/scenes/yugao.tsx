import { ViewSwitcher } from '#classes';

/** Numbers of the announcements that a picture stands for. */
const pictures = {
  banner_limit1: '1|2',
  drum_limit2: '3|4',
  sword_limit5: '5|6',
  crown_limit4: '7|8',
  spear_limit6: '9|10',
  mask_limit7: '11|12',
  trophy_limit3: '13|14|19|20',
  emblem_limit8: '15|16|17|18',
} as const;

/** What begins soon or runs now, above the roofs of the city. */
export default (
  <box width={408} height={64} hitArea={[0, 0, 408, 64]} ground="ink">
    <picture skin="plate" left={0} right={0} top={0} bottom={0} />
    <box var="boxIcon" x={44} y={4} width={56} height={56}>
      <ViewSwitcher />
      {Object.entries(pictures).map(([file, name]) => (
        <picture name={name} skin={`icon/${file}.png`} x={0} y={0} width={56} height={56} />
      ))}
    </box>
    <label var="labName" x={108} y={4} width={260} height={30} size="second" tone="gilt" bold />
    <richText var="labContent" x={108} y={34} width={290} height={26} size="note" />
  </box>
);
