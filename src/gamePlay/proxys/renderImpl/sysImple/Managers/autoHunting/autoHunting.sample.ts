import { sample } from '#sample';

const CLAIM = 0;
const QUICK = 1;
const BOSS = 2;
/** The instance of a stage is its number and this. */
const FIRST = 1000;
const LAST = 60;

/** Hunts stage after stage: rewards gather with time, a beaten boss opens the next one. */
export default sample((player) => {
  const info = { curroundindex: 1, finishedroundindex: 0, starttick: player.now };
  let fought: { insid: number; win: boolean } | null = null;
  const prize = (minutes: number) => ({
    items: [
      { itemid: 701001, itemcount: Math.round(minutes * 60) },
      { itemid: 701003, itemcount: Math.round(minutes * 24) },
      { itemid: 701013, itemcount: Math.round(minutes * 70) },
    ],
  });
  const give = ({ items }: ReturnType<typeof prize>) => {
    player.gain(items.map(({ itemid, itemcount }) => `${itemid}_${itemcount}`).join('|'));
  };
  const sync = () => player.send('7.16', info);
  const expdetail = () => ({ oldexp: player.count(701003), addexp: 0, oldlevel: player.level });
  return {
    login: sync,
    '7.14': ({ opttype }) => {
      if (opttype === BOSS) {
        if (!player.teams[0].infos.length) return player.send('7.15', { thecode: 16, opttype });
        const record = player.fight(FIRST + info.curroundindex);
        fought = { insid: FIRST + info.curroundindex, win: !!record.win };
        return player.send('7.11', record);
      }
      if (opttype !== CLAIM && opttype !== QUICK) return player.send('7.15', { thecode: 12, opttype });
      const totaltime = opttype === QUICK ? 7200 : player.now - info.starttick;
      const before = expdetail();
      const gained = prize(totaltime / 60);
      player.send('7.15', {
        opttype,
        totaltime,
        ...gained,
        expdetail: { ...before, addexp: gained.items[1].itemcount },
      });
      give(gained);
      if (opttype === CLAIM) info.starttick = player.now;
      sync();
    },
    '7.12': () => {
      if (!fought) return player.send('7.13', { thecode: 1 });
      const { insid, win } = fought;
      fought = null;
      const before = expdetail();
      const gained = prize(win ? 10 : 0);
      if (win) {
        give(gained);
        info.finishedroundindex = info.curroundindex;
        info.curroundindex = Math.min(LAST, info.curroundindex + 1);
        sync();
      }
      player.send('7.13', { win, insid, ...gained, expdetail: { ...before, addexp: gained.items[1].itemcount } });
    },
  };
});
