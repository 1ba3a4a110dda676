import { LuckyWelfareBagSvrPointBox } from '#classes';
import { Button, PlacedDialog, place, RedDot, whole } from '#kit';
import itemCell from '#scenes/itemCell';

const reward = (
  <LuckyWelfareBagSvrPointBox width={580} height={186}>
    <picture skin="row" {...whole} />
    <richText name="htmlPoint" {...place(22, 14, 270, 32)} />
    <richText name="htmlYb" {...place(300, 14, 260, 32)} />
    <list name="listItem" {...place(20, 62, 380, 104)} columns={3} gapX={12} cell={itemCell} />
    <Button name="btnGet" kind="gold" small x={410} y={78} label="" />
    <RedDot name="imgTip" right={14} top={72} />
  </LuckyWelfareBagSvrPointBox>
);

/** Rewards for the bags that everybody has opened together. */
export default (
  <PlacedDialog title="全泽福袋" width={700} height={1000}>
    <label
      {...place(60, 92, 580, 30)}
      size="second"
      tone="soft"
      textAlign="center"
      text="全泽一同解开福袋，人人有份。另需本期充值达标。"
    />
    <list var="lisgRwd" x={60} top={134} bottom={92} width={580} gapY={12} scroll="vertical" cell={reward} />
    <picture var="imgArrow" skin="arrow-down" centerX={0} bottom={56} visible={false} />
  </PlacedDialog>
);
