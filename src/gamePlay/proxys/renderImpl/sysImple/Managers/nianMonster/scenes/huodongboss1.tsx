import { CoinIcon, CountComp, NianMonsterTaskBox, ViewSwitcher } from '#classes';
import { EventPage, FullList, GoalCount, place, whole } from '#kit';
import itemCell from '#scenes/itemCell';

const task = (
  <NianMonsterTaskBox width={678} height={148}>
    <picture skin="row" {...whole} />
    <richText name="desc" {...place(22, 14, 470, 34)} />
    <GoalCount {...place(400, 14, 110, 32)} />
    <list name="rwd" {...place(20, 50, 460, 86)} columns={5} gapX={8} scaleX={0.86} scaleY={0.86} cell={itemCell} />
    <button name="done" {...place(506, 38, 150, 72)}>
      <ViewSwitcher />
      <picture name="sbtn_redHas" skin="btn-gold-s" {...whole}>
        <label {...whole} size="name" bold color="#4B2E1D" textAlign="center" text="领取" />
        <picture skin="red-dot" right={-6} top={-6} />
      </picture>
      <picture name="sbtn_blue" skin="btn-mist-s" {...whole}>
        <label {...whole} size="name" bold ground="ink" outline="mist" textAlign="center" text="前往" />
      </picture>
    </button>
    <label name="getImg" {...place(506, 38, 150, 72)} size="name" tone="off" textAlign="center" text="已领取" />
  </NianMonsterTaskBox>
);

/** What is to be done before the year is over. */
export default (
  <EventPage>
    <box height={48}>
      <label {...place(400, 8, 90, 32)} tone="soft" textAlign="right" text="持有" />
      <CountComp var="itemCount" {...place(500, 0, 170, 48)} ground="ink">
        <picture skin="pill" {...whole} />
        <picture name="icon" {...place(4, 4, 40, 40)}>
          <CoinIcon />
        </picture>
        <label name="count" {...place(50, 9, 110, 30)} bold />
      </CountComp>
    </box>
    <FullList var="listTask" cell={task} gapY={12} />
  </EventPage>
);
