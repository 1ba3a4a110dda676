import { SignInBox } from '#classes';
import { Banner, FullList, Page } from '#kit';
import { DayCell } from '#scenes/_dayCell';

/** The sign-in: thirty days with their gifts. */
export default (
  <Page gap={14}>
    <Banner art="reeds" title="签到" words="点一盏灯，泽上就多认得一个人。">
      <label var="labDays" x={28} y={124} width={350} height={32} size="name" bold tone="notice" />
      <label var="labCredit" x={28} y={160} width={350} height={30} size="second" tone="soft" />
    </Banner>
    <FullList
      var="listDays"
      cell={<DayCell as={SignInBox} states={{ state1: '已领取', state2: '可再领', state3: '看一段再领' }} />}
      columns={5}
      gapX={12}
      gapY={12}
    />
  </Page>
);
