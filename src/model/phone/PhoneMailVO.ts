/*
 * Takes the app's dot straight from MailProxy and saves nothing itself.
 */
import { MailProxy } from "../../net/req/mail/MailProxy";
import { PhoneVO } from "./PhoneVO";

/** The mail. */
export class PhoneMailVO extends PhoneVO {
    override get hasDot(): boolean {
        return MailProxy.instance.canGet;
    }
}
