import type { LordRecord } from "../../../src/model/lord/LordVO";

/** One of the lords that live on every server, so that nobody plays alone. The content build plays them up with the game's own rules. */
export interface ServerLord {
    nickname: string;
    /** How the most famous of his heroes looks. */
    skin: number;
    /** His ten best heroes together. */
    rating: number;
    main: LordRecord;
    /** What his client sends to the leaderboards that are open to him. */
    boards: Record<number, { score: number; extra: unknown[] }>;
}
