import { AttrCell, DeputySeat } from '#classes';
import { Button, Card, Grid, Help, HeroSheet, ItemBox, RedDot, whole } from '#kit';

const Seat = ({ place }: { place: number }) => (
  <DeputySeat var={`box${place}`} width={332} height={132} mouseEnabled>
    <picture skin="card" {...whole} />
    <picture name="filled" skin="card-parchment" {...whole} visible={false} />
    <picture skin="cell-empty-dark" x={16} y={18} width={96} height={96} />
    <picture name="plus" skin="btn-plus" x={36} y={38} width={56} height={56} />
    <picture name="lock" skin="lock" x={40} y={42} width={48} height={48} />
    <ItemBox name="ctn" side={96} x={16} y={18} visible={false} />
    <label name="labName" x={128} y={20} width={190} height={32} size="name" bold />
    <label name="labWants" x={128} y={58} width={190} height={56} size="second" tone="soft" wrap />
    <label name="labGain" x={128} y={84} width={190} height={30} size="second" bold tone="gain" />
    <RedDot quiet name="dot" />
  </DeputySeat>
);

const attr = (
  <AttrCell width={300} height={30}>
    <label name="labName" x={0} y={0} width={110} height={30} tone="soft" />
    <label name="labAttr" x={120} y={0} width={170} height={30} bold />
  </AttrCell>
);

const round = {
  skin: 'btn-round',
  width: 72,
  height: 72,
  labelSize: 'note',
  labelTone: 'gilt',
  ground: 'ink',
  right: 20,
} as const;

/** Four others who back a hero. */
export default (
  <HeroSheet
    seats={[
      <Help var="btnRoutte" right={20} top={96} />,
      <Button var="btnAttr" label="属性" top={182} {...round} />,
      <Button var="btnRecomm" label="羁绊" top={268} {...round} />,
      <Button var="btnShop" label="档位" top={354} {...round} />,
    ]}
  >
    <Grid columns={2} gap={14}>
      {[0, 1, 2, 3].map((place) => (
        <Seat place={place} />
      ))}
    </Grid>
    <Card title="副将给主将的加成">
      <box height={76}>
        <list var="listAttrs" cell={attr} columns={2} rows={2} gapX={14} gapY={12} {...whole} />
        <label var="labNone" {...whole} tone="soft" text="副将的星级和战力越高，主将得到的越多。先请一位来坐" wrap />
      </box>
    </Card>
  </HeroSheet>
);
