import { TokenReq } from "../../TokenReq";

/** Asks for the birds that may not fight today, joined by "&". */
export class Bird_Get_Ban_Req extends TokenReq<"bird_get_ban"> {
    constructor() {
        super("bird_get_ban", true);
    }

    send(): void {
        this.post("");
    }
}
