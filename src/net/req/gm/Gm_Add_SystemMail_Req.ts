/*
 * The payload names no recipient, unlike that of the mass mail and the personal mail.
 */
import { TokenReq } from "../../TokenReq";

/** Mail to every player. */
export class Gm_Add_SystemMail_Req extends TokenReq<"gm_add_system_mail"> {
    constructor() {
        super("gm_add_system_mail");
    }

    send(title: string, content: string, append: string): void {
        this.post({ title, content, append });
    }
}
