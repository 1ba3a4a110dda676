const HOUR = 3600;

/** When a contest begins and ends, in seconds of its weekday: from "2_19_30_21_0". */
export const sessionOf = (openTime: string) => {
  const [weekday, fromHour, fromMinute, untilHour, untilMinute] = openTime.split('_').map(Number);
  return { weekday, from: fromHour * HOUR + fromMinute * 60, until: untilHour * HOUR + untilMinute * 60 };
};
