import { ItemBox, Progress, RedDot } from '#kit';

/** What the story asks for next, above the roofs of the city: a tap leads there, or takes the reward. */
export default (
  <box width={408} height={64} hitArea={[0, 0, 408, 64]} ground="ink">
    <picture skin="plate" left={0} right={0} top={0} bottom={0} />
    <ItemBox var="ctnRwd1" x={4} y={8} side={48} mouseEnabled={false} />
    <ItemBox var="ctnRwd" x={54} y={8} side={48} mouseEnabled={false} />
    <label var="labName" x={108} y={4} width={184} height={30} size="second" tone="gilt" bold />
    <label var="labGoal" x={108} y={34} width={184} height={26} size="note" />
    <Progress var="barGoal" text="labCount" x={296} y={18} width={84} />
    <label
      var="labGet"
      mouseEnabled
      x={296}
      y={0}
      width={84}
      height={64}
      tone="gilt"
      bold
      textAlign="center"
      text="领取"
    />
    <RedDot var="imgTipGet" right={12} top={2} />
  </box>
);
