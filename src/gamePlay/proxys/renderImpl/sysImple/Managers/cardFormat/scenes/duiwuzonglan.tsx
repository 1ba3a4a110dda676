import { MultiFmtCell } from '#classes';
import { Button, ItemBox, Section, Tip } from '#kit';

const hero = (
  <box width={76} height={76}>
    <picture skin="cell-empty-dark" x={0} y={0} width={76} height={76} />
    <ItemBox name="ctn" side={76} />
  </box>
);

const team = (
  <MultiFmtCell width={508} height={186} ground="ink">
    <label name="labTeam" x={0} y={0} width={80} height={56} size="name" bold tone="gilt" />
    <label x={84} y={0} width={46} height={56} size="second" tone="soft" text="战力" />
    <label name="labPower" x={132} y={0} width={118} height={56} bold />
    <Button name="btnHide" kind="mist" small x={256} y={0} width={126} height={56} hitArea={[0, -8, 126, 72]} />
    <Button
      name="btnDown"
      kind="mist"
      small
      label="下移"
      x={388}
      y={0}
      width={120}
      height={56}
      hitArea={[0, -8, 120, 72]}
    />
    <list name="listHero" x={0} y={66} width={508} height={76} columns={6} cell={hero} />
    <label name="labAids" x={0} y={148} width={508} height={30} size="second" tone="soft" />
  </MultiFmtCell>
);

/** The teams of a group. */
export default (
  <Tip>
    <Section pad={[26, 36, 4, 36]}>
      <label size="head" brush textAlign="center" text="全队一览" />
    </Section>
    <Section>
      <list var="listTeam" scroll="vertical" cell={team} gapY={16} height={500} />
    </Section>
  </Tip>
);
