/*
 * Posts one mail for several uids under one `sid`; `append` goes out as given.
 */
import { TokenReq } from "../../TokenReq";

export class Gm_Add_MassMail_Req extends TokenReq<"gm_add_mass_mail"> {
    constructor() {
        super("gm_add_mass_mail");
    }

    send(sid: number, uidList: number[], title: string, content: string, append: string): void {
        this.post({ sid, uidList, title, content, append });
    }
}
