/** What a member is in his guild. */
export const UnionRank = { LEADER: 1, DEPUTY: 2, MEMBER: 3 } as const;
