import { TokenReq } from "../../TokenReq";

/** Asks for paid orders that were never granted. */
export class Indent_Get_Process_Req extends TokenReq<"indent_get_process"> {
    constructor() {
        super("indent_get_process", true);
    }

    send(): void {
        this.post("");
    }
}
