import { YBPayRankTopBox } from '#classes';
import type { Common, SceneElement } from '#kit';
import { Button, EventPage, GiftItem, Help, Row, Space, whole } from '#kit';

const WIDTH = 678;

/** One of the first three, with a ribbon of the house for a medal. */
export const topCell = (
  <YBPayRankTopBox width={218} height={200}>
    <picture skin="card" {...whole} />
    <picture name="imgRank" x={73} y={20} width={72} height={72} />
    <label name="labName" x={8} y={112} width={202} height={34} size="name" bold textAlign="center" />
    <label name="labFloor" x={8} y={150} width={202} height={30} size="second" tone="notice" textAlign="center" />
  </YBPayRankTopBox>
);

interface Fields {
  top: string;
  words: string;
  gifts: string;
  /** The player's own count, and its name. */
  count: string;
  countName: string;
  help: string;
  /** Buttons to all places, and to where points are made. */
  list: string;
  action: string;
  /** What else there is to tap. */
  buttons: SceneElement;
  /** What shines behind the first three. */
  behind?: SceneElement;
  children?: Common['children'];
}

/** A ranking event: its face, the first three, what the best get, and the player's own count. */
export const RankingPage = (fields: Fields): SceneElement => (
  <EventPage decoration="无" words={<richText var={fields.words} x={28} y={76} width={350} height={56} />}>
    <Help free var={fields.help} right={10} top={10} />
    {fields.behind}
    <list var={fields.top} width={WIDTH} height={200} columns={3} gapX={12} cell={topCell} />
    {fields.children}
    <Row height={44} justify="center" gap={10}>
      <label var={fields.countName} width={300} tone="soft" textAlign="right" />
      <label var={fields.count} width={300} size="head" bold tone="notice" />
    </Row>
    <label height={32} size="name" bold textAlign="center" text="榜首奖励" />
    <box height={120}>
      <list
        var={fields.gifts}
        centerX={0}
        width={640}
        height={120}
        scroll="horizontal"
        gapX={10}
        cell={<GiftItem side={120} />}
      />
    </box>
    <box height={72}>{fields.buttons}</box>
    <Space />
    <Row justify="center" gap={30}>
      <Button var={fields.list} kind="neutral" label="完整榜单" />
      <Button var={fields.action} label="" />
    </Row>
  </EventPage>
);
