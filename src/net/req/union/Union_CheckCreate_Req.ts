import { TokenReq } from "../../TokenReq";

/** Asks whether a guild may be founded by this name; the server keeps it for the player. */
export class Union_CheckCreate_Req extends TokenReq<"union_checkcreate"> {
    constructor() {
        super("union_checkcreate", true);
    }

    send(name: string): void {
        this.post(name);
    }
}
