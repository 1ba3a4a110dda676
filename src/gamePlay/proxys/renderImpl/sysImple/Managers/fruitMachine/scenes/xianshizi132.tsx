import { FruitMachineRwdCell, ViewSwitcher } from '#classes';
import { ItemBox, PlacedDialog, place, whole } from '#kit';

const tiers = ['大奖', '好奖', '寻常'];

const prize = (
  <FruitMachineRwdCell width={124} height={178}>
    <ItemBox name="ctn" side={96} x={14} y={0} />
    <box name="boxType" {...place(4, 0, 56, 28)}>
      <ViewSwitcher />
      {tiers.map((label, i) => (
        <picture name={`${i + 1}`} skin="badge" {...place(0, 0, 56, 28)}>
          <label {...whole} size="note" bold ground="ink" textAlign="center" text={label} />
        </picture>
      ))}
    </box>
    <label name="name" {...place(-4, 100, 132, 28)} size="note" textAlign="center" />
    <label name="labRate" {...place(0, 128, 124, 28)} bold tone="notice" textAlign="center" />
  </FruitMachineRwdCell>
);

/** What the mill gives, and how often. */
export default (
  <PlacedDialog title="抽奖概率" width={640} height={900}>
    <label var="labSure" {...place(50, 92, 540, 34)} size="second" tone="soft" textAlign="center" />
    <list var="listRate" {...place(60, 134, 520, 696)} columns={4} gapX={8} gapY={6} scroll="vertical" cell={prize} />
  </PlacedDialog>
);
