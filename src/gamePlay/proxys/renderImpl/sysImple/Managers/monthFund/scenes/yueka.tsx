import { EditorImg, MonCardCell } from '#classes';
import { Banner, Button, FullList, Page, PriceButton } from '#kit';
import rewardCell from '#scenes/rewardCell';

const card = (
  <MonCardCell width={678} height={196}>
    <picture skin="row" left={0} right={0} top={0} bottom={0} />
    <EditorImg name="icon" x={16} y={12} width={80} height={80} />
    <label name="labName" x={110} y={16} width={300} height={34} size="name" bold />
    <label name="labState" x={110} y={54} width={300} height={30} size="second" tone="soft" />
    <label x={18} y={126} width={52} height={30} size="second" tone="soft" text="每日" />
    <list name="listDaily" cell={rewardCell} columns={2} gapX={8} x={72} y={98} width={184} height={88} />
    <label name="labRwd" x={272} y={126} width={52} height={30} size="second" tone="soft" text="即得" />
    <list name="listRwd" cell={rewardCell} columns={2} gapX={8} x={326} y={98} width={184} height={88} />
    <Button name="btnGet" kind="gold" small right={16} y={14} />
    <PriceButton name="btnBuy" small right={16} y={14} />
  </MonCardCell>
);

/** Cards that pay every day. */
export default (
  <Page>
    <Banner art="tide" title="月卡" words="潮水每天来一次，鸣玉也是。" />
    <FullList var="listCards" cell={card} gapY={12} />
  </Page>
);
