/*
 * Posts a mail for a single uid, where `Gm_Add_MassMail_Req` takes a list.
 */
import { TokenReq } from "../../TokenReq";

export class Gm_add_PersonMail_Req extends TokenReq<"gm_add_person_mail"> {
    constructor() {
        super("gm_add_person_mail");
    }

    send(sid: number, uid: number, title: string, content: string, append: string): void {
        this.post({ sid, uid, title, content, append });
    }
}
