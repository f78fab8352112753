import { TokenReq } from "../../TokenReq";

/** Asks whether a name (type 1) or a chat line (type 2) is fit for others; a refusal says why. */
export class Check_Sensitive_Req extends TokenReq<"check_sensitive"> {
    constructor() {
        super("check_sensitive");
    }

    send(type: number, str: string): void {
        this.post({ type, str }, false, 1);
    }
}
