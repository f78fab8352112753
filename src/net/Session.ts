/** What requests need of the session. The save store stands above the requests and puts itself in. */
export const Session = {
    /** Vouches for the player since the save was opened. */
    token: (): string => "",
    /** Takes over the server's time. */
    stamp: (_stamp: number): void => {},
    /** Ends the session and opens the title. */
    restart: (): void => {},
    /** The lord is without a guild from now on. */
    leaveUnion: (): void => {},
};
