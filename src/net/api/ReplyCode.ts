/** How the server refuses; the content of such a reply tells the player why. All other codes accept. */
export const ReplyCode = {
    /** The session is over: back to the title. */
    OVER: 100,
    REFUSED: 101,
    /** Nobody plays for now: the screen stays locked. */
    CLOSED: 102,
} as const;

export const isRefused = (code: number): boolean => Object.values<number>(ReplyCode).includes(code);
