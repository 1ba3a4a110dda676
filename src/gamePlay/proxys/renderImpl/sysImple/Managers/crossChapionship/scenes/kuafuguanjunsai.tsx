/*
 * Fills the shared CupPage with what is special to this contest: its art, its four steps, the
 * label of the period and the sign shown while it is closed.
 */
import { ViewSwitcher } from '#classes';
import { CupPage, place } from '#kit';

/**
 * The order matters: each label is named by its place plus one, so the first is "1".
 */
const periods = ['准备中', '竞猜中', '比赛中', '已结束'];

/** The page of a knockout between servers. */
export default (
  <CupPage
    art="championIsles"
    steps={['备战', '选拔赛', '淘汰赛', '决赛']}
    period={
      <box var="boxRoundpPriod" {...place(276, 30, 120, 34)}>
        <ViewSwitcher />
        {periods.map((text, i) => (
          <label name={`${i + 1}`} {...place(0, 0, 120, 34)} size="name" tone="soft" text={text} />
        ))}
      </box>
    }
    closed={
      <picture var="imgOpen" skin="sign" {...place(139, 18, 400, 56)}>
        <label var="labOpen" {...place(0, 12, 400, 34)} bold ground="ink" textAlign="center" text="各泽的船还在路上" />
      </picture>
    }
  />
);
