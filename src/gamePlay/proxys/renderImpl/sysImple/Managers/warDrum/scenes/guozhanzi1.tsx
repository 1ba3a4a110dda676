import { EditorImg, GrowWithParent } from '#classes';
import { Button, Card, Cost, FullPanel, place, ResultPairs, whole } from '#kit';

/** A hero's war drum, and its next level. */
export default (
  <FullPanel title="战鼓" coins={['gold', 'jade']} gap={14}>
    <box var="boxTop" ground="ink" width={678} grow>
      <panel {...whole} mouseEnabled={false}>
        <box {...place(0, 0, 678, 430)} anchorX={0.5}>
          <GrowWithParent design={430} />
          <picture skin="ui/arena/championStage.webp" {...place(0, -110, 678, 560)} />
          <EditorImg var="imgIcon" {...place(204, 62, 270, 270)} />
        </box>
        <picture skin="shade-foot" left={0} right={0} bottom={0} height={200} />
      </panel>
      <picture skin="frame" left={-4} right={-4} top={-4} bottom={-4} />
      <box {...place(0, 0, 678, 430)} anchorX={0.5} mouseThrough>
        <GrowWithParent design={430} />
        <box var="boxShine" {...place(339, 200, 1, 1)} scaleX={2.2} scaleY={2.2} />
      </box>
      <box var="boxName" x={28} bottom={4} width={350} height={110}>
        <label var="labName" {...place(0, 6, 340, 48)} size="title" brush />
        <hBox x={0} y={72} space={16} height={40}>
          <label var="labLev" height={40} size="head" bold />
          <picture var="imgArrow" skin="btn-arrow" width={36} height={36} />
          <label var="labLev2" height={40} size="head" bold tone="gain" />
        </hBox>
      </box>
    </box>
    <ResultPairs grow={false} height={186} var="listAttrs" heads={['现在', '擂响后']} empty="擂响之后这里便有变化" />
    <Card var="boxDesc" height={140}>
      <richText var="htmlEff" height={104} wrap />
    </Card>
    <box height={160}>
      <box var="boxCost" {...place(119, 0, 440, 50)}>
        <Cost var="cost0" x={20} y={0} width={190} />
        <Cost var="cost1" x={230} y={0} width={190} />
      </box>
      <label
        var="labFull"
        {...place(139, 6, 400, 40)}
        size="name"
        bold
        tone="gain"
        textAlign="center"
        text="这面鼓已经响到头了"
      />
      <Button var="btnIntensify" {...place(229, 66, 220, 80)} label="擂鼓" repeats />
      <box var="boxCost2" {...place(516, 34, 162, 112)} mouseThrough>
        <picture skin="coin-jade" {...place(36, 0, 32, 32)} />
        <label var="labCost" {...place(74, 0, 80, 32)} bold />
        <Button var="btnReset" kind="neutral" small {...place(6, 44, 150, 60)} label="重置" />
      </box>
    </box>
  </FullPanel>
);
