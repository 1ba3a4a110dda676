import { Events, sample } from '#sample';

/** Tells which of the listed activities run. */
export default sample((player) => {
  const rows = player.table('mydb_huodongzhanshi_tbl');
  const entries = player.table('mydb_huodongzhu_tbl_utf8');
  const isOn = (id: number): boolean => {
    const row = entries.find((each) => each['主条目|d'] === id);
    return !!row && Events.of(player).get(row['活动类型|d'], row['nActivityType|d']).id === id;
  };
  const tell = () => {
    const infos = rows.flatMap((row) => {
      const mainid = row['主条目|s'].split('|').map(Number).find(isOn);
      return mainid ? [{ order: row['排序|d'], mainid, tzid: row['跳转id|d'] }] : [];
    });
    player.send('28.100', { infos });
  };
  return { login: tell, newDay: tell };
});
