import { ViewSwitcher } from '#classes';
import { place, Section, Tip } from '#kit';

/** What strengthens all who fight the boss of the fair. */
export default (
  <Tip>
    <box name="head" height={150}>
      <box var="bossImg" {...place(34, 26, 108, 108)}>
        <ViewSwitcher />
        <picture name="吞光蛟" skin="icon/hero_8047.png" {...place(0, 0, 108, 108)} />
      </box>
      <label var="bossName" {...place(164, 34, 380, 44)} size="head" bold />
      <label var="labLev" {...place(164, 84, 380, 34)} tone="notice" bold />
    </box>
    <Section>
      <label height={30} size="second" tone="gilt" text="现在" />
      <richText var="desc1" height={64} wrap />
    </Section>
    <Section>
      <label height={30} size="second" tone="gilt" text="下一级" />
      <richText var="desc2" height={64} wrap />
    </Section>
  </Tip>
);
