import { AstrologyTaskCell, ViewSwitcher } from '#classes';
import { EventPage, FullList, place, RedDot, whole } from '#kit';
import itemCell from '#scenes/itemCell';

const task = (
  <AstrologyTaskCell width={678} height={148}>
    <picture skin="row" {...whole} />
    <richText name="desc" {...place(22, 14, 400, 34)} />
    <label name="pro" {...place(400, 16, 84, 30)} bold tone="notice" textAlign="right" />
    <list name="rwd" {...place(20, 50, 460, 86)} columns={5} gapX={8} scaleX={0.86} scaleY={0.86} cell={itemCell} />
    <button name="oper" {...place(506, 38, 150, 72)}>
      <ViewSwitcher />
      <label name="1" {...whole} size="name" tone="off" textAlign="center" text="已领取" />
      <picture name="2" skin="btn-gold-s" {...whole}>
        <label {...whole} size="name" bold color="#4B2E1D" textAlign="center" text="领取" />
      </picture>
      <picture name="3" skin="btn-mist-s" {...whole}>
        <label {...whole} size="name" bold ground="ink" outline="mist" textAlign="center" text="前往" />
      </picture>
    </button>
    <RedDot name="tip" right={16} top={32} />
  </AstrologyTaskCell>
);

/** What is to be done in the nights of the stars. */
export default (
  <EventPage>
    <FullList var="listTask" cell={task} gapY={12} />
  </EventPage>
);
