import { TokenReq } from "../../TokenReq";

/** Fetches another player's lord, as JSON text for `LordVO`. */
export class Get_Player_Lord_Req extends TokenReq<"getplayerlord"> {
    constructor() {
        super("getplayerlord", true);
    }

    send(uid: number | string): void {
        this.post(Number(uid), false, 0);
    }
}
