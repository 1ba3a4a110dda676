/*
 * Lays out the comments on a hero: a head with the hero and its likes, the list of comments, and a
 * field to write a new one. Vote builds the thumb and count that a comment needs twice, once
 * upright and once flipped by a negative scaleY. The field takes at most 30 characters.
 */
import { CardCommentBox } from '#classes';
import type { Common } from '#kit';
import { Button, Column, FullList, FullPanel, ItemBox, Row } from '#kit';

/** A vote with its count; grey until the player has given it. */
const Vote = ({ name, count, down, ...place }: Common & { name: string; count: string; down?: boolean }) => (
  <box width={72} height={84} {...place}>
    <Button
      name={name}
      skin="mark-thumb"
      x={16}
      y={10}
      width={40}
      height={40}
      hitArea={[-16, -16, 72, 72]}
      scaleY={down ? -1 : 1}
    />
    <label name={count} x={0} y={56} width={72} height={26} size="second" tone="soft" textAlign="center" />
  </box>
);

/**
 * The two votes pass different names for button and count, since both end up in the same cell and
 * are told apart by name. The text ends at 24 + 450 = 474 and the first vote starts at 502, so a
 * tap on a thumb doesn't fall on the text.
 */
const comment = (
  <CardCommentBox width={678} height={108}>
    <picture skin="card" left={0} right={0} top={0} bottom={8} />
    <picture name="imgFire" skin="badge" x={22} y={14} width={40} height={30} ground="ink">
      <label left={0} right={0} top={0} bottom={0} size="note" bold textAlign="center" text="热" />
    </picture>
    <label name="labName" x={72} y={14} width={420} height={30} size="second" tone="gilt" bold />
    <label name="labComment" x={24} y={50} width={450} height={32} wrap />
    <Vote name="btnLike" count="labLike" x={502} y={8} />
    <Vote name="btnDislike" count="labDislike" x={588} y={8} down />
  </CardCommentBox>
);

/**
 * btnLike and labLike in the head are vars of the page and stand for the hero, while the same
 * words in a comment cell are names inside that cell. Keep the two apart when wiring clicks.
 */
export default (
  <FullPanel title="英雄评论" coins={[]} gap={14}>
    <picture skin="card-parchment" flow="row" height={144} pad={[0, 24, 0, 20]} gap={20}>
      <ItemBox var="boxCard" side={108} />
      <Column grow gap={8}>
        <label var="labName" size="title" brush />
        <label var="labNum" tone="soft" />
      </Column>
      <box width={110} height={100}>
        <Button var="btnLike" skin="mark-heart" centerX={0} y={6} width={56} height={56} hitArea={[-20, -6, 96, 96]} />
        <label var="labLike" left={0} right={0} y={66} height={30} bold textAlign="center" />
      </box>
    </picture>
    <FullList
      var="listComment"
      cell={comment}
      ownRowHeights
      ink="tea"
      emptyVar="labNone"
      empty="还没有人评论，来说第一句"
    />
    <Row gap={14} height={72}>
      <textInput var="inputWords" skin="field" grow height={72} maxChars={30} />
      <Button var="btnSend" small label="发送" />
    </Row>
  </FullPanel>
);
