import { TokenReq } from "../../TokenReq";

/** Takes a player off a leaderboard for good. */
export class Gm_Black_Req extends TokenReq<"gm_rank_black"> {
    constructor() {
        super("gm_rank_black");
    }

    send(rankID: number, uid: number | string): void {
        this.post({ rankID, uid: String(uid) });
    }
}
