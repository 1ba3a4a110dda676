import { LevelClimb, ModelBox } from '#classes';
import { Button, Glory, ListRow, place, Ribbon } from '#kit';
import { stage } from '#kit/style';
import rewardCell from '#scenes/rewardCell';

const go = <label width={90} size="second" tone="notice" bold textAlign="right" text="前往" />;

/** With a full list. */
const HEIGHT = 968;

/** The player's new level, and which functions came with it. */
export default (
  <box width={stage.width} height={HEIGHT} ground="ink">
    <picture skin="band" left={0} right={0} top={70} bottom={124} />
    <Glory of="dawn" y={72} />
    <Ribbon var="labTitle" text="修为精进" top={0} />
    <LevelClimb var="climb" {...place(65, 120, 620, 210)}>
      <box name="steps" {...place(0, 0, 620, 210)}>
        {Array.from({ length: 10 }, () => (
          <picture skin="ui/rise/levelStep.png" {...place(0, 0, 72, 36)} />
        ))}
      </box>
      <box name="player" {...place(536, 164, 1, 1)} scaleX={0.8} scaleY={0.8}>
        <ModelBox flip />
      </box>
      <label name="labLevel" {...place(20, 10, 300, 78)} size="ribbon" bold tone="title" outline="jade" />
      <label name="labMore" {...place(22, 88, 240, 36)} size="name" bold outline="dark" />
    </LevelClimb>
    <box var="boxRwd" centerX={0} top={340} width={620} height={120}>
      <list
        var="listRwd"
        centerX={0}
        top={0}
        width={620}
        height={104}
        gapX={12}
        scroll="horizontal"
        centred
        cell={rewardCell}
      />
    </box>
    <list
      var="listFun"
      centerX={0}
      top={472}
      width={620}
      height={344}
      scroll="vertical"
      selectEnabled
      cell={
        <ListRow width={620} height={106} pad={[0, 28]} ground="paper" title="labName" note="labDesc" action={go} />
      }
    />
    <picture var="imgMore" skin="arrow-down" centerX={0} bottom={106} visible={false} mouseEnabled={false} />
    <Button var="btnClose" label="知道了" centerX={0} bottom={0} width={250} />
  </box>
);
