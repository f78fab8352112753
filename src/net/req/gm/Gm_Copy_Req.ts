import { TokenReq } from "../../TokenReq";

/** Copies a save from one account to another. */
export class Gm_Copy_Req extends TokenReq<"gm_copy"> {
    constructor() {
        super("gm_copy");
    }

    send(fromSid: number, fromUid: number, toSid: number, toUid: number): void {
        this.post({ from_sid: fromSid, from_uid: fromUid, to_sid: toSid, to_uid: toUid });
    }
}
