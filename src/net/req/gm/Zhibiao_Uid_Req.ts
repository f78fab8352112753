import { TokenReq } from "../../TokenReq";

/** Asks who registered on a day. */
export class Zhibiao_Uid_Req extends TokenReq<"gm_zhibiao_uid"> {
    constructor() {
        super("gm_zhibiao_uid");
    }

    send(date: string): void {
        this.post(date);
    }
}
