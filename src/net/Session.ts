/** What requests need of the session. The save store, which imports the requests, sets these callbacks. */
export const Session = {
    /** Session token, given when the save is opened. */
    token: (): string => "",
    /** Sets the game's clock to the server's time, and credits what has grown until then. */
    stamp: (_stamp: number): void => {},
    /** The server has ended the session: shows why and returns to the title. */
    end: (_message: string): void => {},
    /** The player is no longer in a guild. */
    leaveUnion: (): void => {},
};
