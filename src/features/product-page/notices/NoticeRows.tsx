export const NoticeRows = (_: { navFrom: string }) => null;
