import { RiddleGiftCell } from '#classes';
import { Button, ItemBox, PlacedDialog, place, whole } from '#kit';

const item = (
  <box width={84} height={84}>
    <ItemBox name="ctn" side={84} />
  </box>
);

const gift = (
  <RiddleGiftCell width={580} height={150}>
    <picture skin="row" {...whole} />
    <label name="labDesc" {...place(24, 14, 360, 32)} bold />
    <list name="listItems" cell={item} columns={3} rows={1} gapX={10} {...place(24, 52, 280, 84)} />
    <Button name="btnGet" kind="gold" small {...place(408, 42, 150, 72)} label="领取" />
    <label name="imgGot" {...place(408, 62, 150, 32)} size="name" tone="off" textAlign="center" text="已领取" />
  </RiddleGiftCell>
);

/** What riddles bring besides. */
export default (
  <PlacedDialog width={700} height={980} title="谜礼">
    <list var="listRwds" cell={gift} scroll="vertical" gapY={12} x={60} top={96} bottom={84} width={580} />
    <picture var="imgTipNext" skin="arrow-down" centerX={0} bottom={48} width={30} height={26} />
  </PlacedDialog>
);
