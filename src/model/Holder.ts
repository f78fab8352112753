/**
 * The hooks that `StoreProxy` and `TimeProxy` call on every holder of player state. A holder declares `loadData` as a setter and `saveData`
 * as a getter; `startNew` puts it into a new player's state, which `loadData` does too before it reads its section.
 */
export interface Holder {
    startNew(): void;
    /** The holder's section of a save document; null or undefined when the document has none. */
    set loadData(section: unknown);
    get saveData(): unknown;
    /** Resets what counts by the day. */
    dailyRefresh?(): void;
    /** Runs when all holders are complete, after a new game or a load. */
    handleEnter?(): void;
    /** Called every second during play. */
    addSecond?(): void;
}

/** A holder with something that grows with time. */
export interface TimedHolder extends Holder {
    /** The unit that it counts. */
    readonly pace: "seconds" | "minutes";
    /** Seconds or minutes that have passed: one by one while playing, all at once when the player comes back. */
    countOffline(amount: number): void;
}
