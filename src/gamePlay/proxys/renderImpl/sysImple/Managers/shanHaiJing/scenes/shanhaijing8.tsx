import { Button, place, TitlePlate } from '#kit';
import rewardCell from '#scenes/rewardCell';

/** What a travel has come to. */
export default (
  <box width={660} height={660}>
    <box var="eff" {...place(180, 0, 300, 200)} mouseEnabled={false} />
    <picture skin="dialog" left={0} right={0} top={12} bottom={0} />
    <TitlePlate centerX={0} top={0} width={280} height={66} text="见闻" />
    <hBox centerX={0} y={98} height={36} space={10}>
      <label var="labLocation" height={36} size="name" bold />
      <label var="labPro" height={36} size="name" bold tone="gain" />
    </hBox>
    <label var="eventDetail" {...place(80, 146, 500, 84)} size="name" wrap textAlign="center" />
    <list
      var="listRwd"
      cell={rewardCell}
      columns={5}
      gapX={14}
      gapY={12}
      rows={2}
      centerX={0}
      y={246}
      width={500}
      height={188}
    />
    <hBox centerX={0} y={446} height={36} space={6}>
      <label height={36} size="second" tone="soft" text="耗费脚力" />
      <picture var="costIcon" width={36} height={36} />
      <label var="needNum" height={36} size="second" bold />
    </hBox>
    <Button var="btnClose" label="收下" {...place(220, 492, 220, 76)} />
    <label var="labCloseCD" centerX={0} y={576} width={300} height={28} size="note" tone="soft" textAlign="center" />
  </box>
);
