import type { LordRecord } from "../../../src/model/lord/LordVO";

/** A computer player. They live on every server, so that nobody plays alone; the content build makes them by the game's rules. */
export interface ServerLord {
    nickname: string;
    /** Skin of his most famous hero. */
    skin: number;
    /** Total battle rating of his ten best heroes. */
    rating: number;
    main: LordRecord;
    /** His entries in the leaderboards that are open to him, as a client would send them. */
    boards: Record<number, { score: number; extra: unknown[] }>;
}
