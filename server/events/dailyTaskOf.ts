/** The deed of having claimed a day's task of some type, for those who count one type alone. */
export const dailyTaskOf = (type: string): string => `dailyTask ${type}`;
