/** Names a tab: a function, activity or main icon, and which of its tabs. */
export const getSubKey = (id: number, subParm: string | number): string => `${id}_${subParm}`;
