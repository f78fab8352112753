/** What a member is in his union. */
export const UnionRank = { LEADER: 1, DEPUTY: 2, MEMBER: 3 } as const;
