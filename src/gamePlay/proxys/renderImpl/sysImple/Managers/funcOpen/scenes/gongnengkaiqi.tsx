import { Button, ListRow } from '#kit';
import { stage } from '#kit/style';
import rewardCell from '#scenes/rewardCell';

const go = <label width={90} size="second" tone="notice" bold textAlign="right" text="前往" />;

/** The player's new level, and which functions came with it. */
export default (
  <box width={stage.width} height={804} ground="ink">
    <picture skin="band" left={0} right={0} top={70} bottom={124} />
    <picture skin="burst" centerX={0} top={0} />
    <picture skin="ribbon" centerX={0} top={0} width={620}>
      <label left={0} right={0} top={0} height={112} size="ribbon" brush textAlign="center" text="修为精进" />
    </picture>
    <label
      var="labLevel"
      centerX={0}
      top={124}
      width={400}
      size="head"
      tone="gilt"
      bold
      outline="dark"
      textAlign="center"
    />
    <box var="boxRwd" centerX={0} top={176} width={620} height={120}>
      <list var="listRwd" centerX={0} top={0} width={196} height={104} columns={2} gapX={12} cell={rewardCell} />
    </box>
    <list
      var="listFun"
      centerX={0}
      top={308}
      width={620}
      height={344}
      scroll="vertical"
      selectEnabled
      cell={
        <ListRow width={620} height={106} pad={[0, 28]} ground="paper" title="labName" note="labDesc" action={go} />
      }
    />
    <Button var="btnClose" label="知道了" centerX={0} bottom={0} width={250} />
  </box>
);
