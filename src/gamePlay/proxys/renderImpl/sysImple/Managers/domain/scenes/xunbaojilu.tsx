import { DomainRecCell, IconBox } from '#classes';
import { FullList, ItemBox, PlacedDialog, place, whole } from '#kit';

const gain = (
  <IconBox width={56} height={56}>
    <ItemBox name="ctn" side={56} />
  </IconBox>
);

const record = (
  <DomainRecCell width={580} height={140}>
    <picture skin="row" {...whole} />
    <label name="labDesc" {...place(22, 12, 420, 34)} size="second" bold />
    <label name="labTime" {...place(440, 14, 122, 30)} size="note" tone="soft" textAlign="right" />
    <list name="listItem" cell={gain} columns={8} rows={1} gapX={8} {...place(22, 60, 530, 56)} />
  </DomainRecCell>
);

/** What happened around the player's cells. */
export default (
  <PlacedDialog width={700} height={960} title="地头见闻">
    <box flow="column" {...place(60, 100, 580, 780)}>
      <FullList var="listRec" cell={record} gapY={12} empty="还没有人惦记你的地" />
    </box>
  </PlacedDialog>
);
