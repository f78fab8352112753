import type { Known, Meanwhile } from "./api/store";

/** What requests need of the session. The save store, which imports the requests, sets these callbacks. */
export const Session = {
    /** Session token, given when the save is opened. */
    token: (): string => "",
    /** Sets the game's clock to the server's time, and credits what has grown until then. */
    stamp: (_stamp: number): void => {},
    /** What the page knows of things that others change, and takes over what has happened to the player meanwhile. */
    known: (): Known => ({ mail: 0, union: 0, rank: 0 }),
    learn: (_news: Meanwhile): void => {},
    /** The server has ended the session: shows why and returns to the title. */
    end: (_message: string): void => {},
    /** The player is no longer in a guild. */
    leaveUnion: (): void => {},
};
