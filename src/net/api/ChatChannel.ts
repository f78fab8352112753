/** The channels of the chat; each is a tab of its hall. */
export const ChatChannel = { PUBLIC: 0, FRIENDS: 1, UNION: 2 } as const;
