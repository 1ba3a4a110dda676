import { CardGrid } from '#classes';
import { Actions, Button, Dialog, ItemBox, place, SubTabs, whole } from '#kit';

const hero = (
  <CardGrid width={140} height={170}>
    <ItemBox name="ctn" side={120} x={10} y={0} />
    <label name="labName" {...place(0, 126, 140, 36)} bold textAlign="center" />
  </CardGrid>
);

const Group = ({ name, list, score, label }: Record<'name' | 'list' | 'score' | 'label', string>) => (
  <box var={name} {...whole}>
    <label {...place(0, 0, 200, 50)} tone="soft" textAlign="right" text={label} />
    <label var={score} {...place(214, 0, 250, 50)} size="head" bold tone="notice" />
    <list var={list} cell={hero} {...place(0, 66, 470, 354)} columns={3} gapX={25} gapY={14} />
  </box>
);

/** The power of the line-up, and that of the strongest heroes. */
export default (
  <Dialog title="战力">
    <SubTabs var="tabType" items={['阵容', '护法']} />
    <label var="tip" tone="soft" textAlign="center" />
    <box width={470} height={420}>
      <Group name="teamGroup" list="teamList" score="teamNum" label="阵容战力" />
      <Group name="weishiGroup" list="listCard" score="weishiNum" label="护法战力" />
      <label var="NullList" {...place(0, 200, 470, 40)} tone="off" textAlign="center" text="还没有这样的英雄" />
    </box>
    <Actions>
      <Button var="btnClose" kind="neutral" label="关闭" />
    </Actions>
  </Dialog>
);
