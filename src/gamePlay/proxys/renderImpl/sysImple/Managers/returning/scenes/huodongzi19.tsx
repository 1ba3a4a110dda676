import { EvenList, PlayerRegreHYCell } from '#classes';
import { Button, Caption, EventPage, FullPicture, place, RedDot, whole } from '#kit';
import rewardCell from '#scenes/rewardCell';

const SIXTH = 98;

const chest = (
  <PlayerRegreHYCell width={SIXTH} height={124} ground="ink">
    <Button name="btnRwd" skin="chest" {...place(9, 4, 80, 80)} />
    <RedDot name="imgTipRwd" right={5} top={0} />
    <Caption name="labCnt" {...place(0, 90, SIXTH, 30)} />
  </PlayerRegreHYCell>
);

/** The lamp is still lit: points for whatever the player does at home, and the chests that they open. */
export default (
  <EventPage>
    <box grow ground="ink" mouseThrough>
      <panel {...whole} mouseThrough>
        <FullPicture skin="ui/returning/litHouse.webp" width={678} height={900} />
      </panel>
      <picture skin="card-dark" {...place(24, 20, 630, 160)} />
      <label {...place(48, 32, 300, 32)} bold tone="gilt" text="一路都给你留着" />
      <list var="listPrevRwd" {...place(48, 74, 580, 92)} scroll="horizontal" gapX={12} cell={rewardCell} />
      <box left={0} right={0} bottom={14} height={250} mouseThrough>
        <picture skin="sign" {...place(139, 0, 400, 52)} />
        <label {...place(159, 11, 150, 30)} textAlign="right" text="归来分" />
        <label var="labProRwd" {...place(319, 8, 80, 36)} size="head" bold tone="notice" textAlign="right" />
        <label var="labMax" {...place(401, 13, 100, 30)} bold />
        <EvenList var="listRwd" {...place(27, 64, 6 * SIXTH, 124)} columns={6} gapX={0} cell={chest} />
        <progressBar var="proRwd" skin="progress-gold" {...place(27, 190, 6 * SIXTH, 24)} value={0} />
        <label
          {...place(27, 220, 6 * SIXTH, 28)}
          size="second"
          textAlign="center"
          outline="dark"
          text="登录一日得10分，做完一样课业得5分"
        />
      </box>
      <picture var="imgPreview" skin="card" left={0} bottom={214} width={320} height={112} mouseEnabled ground="paper">
        <list var="listShowItem" {...place(16, 12, 288, 88)} scroll="horizontal" gapX={10} cell={rewardCell} />
      </picture>
    </box>
  </EventPage>
);
