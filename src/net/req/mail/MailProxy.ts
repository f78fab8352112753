import { single } from "../../../engine/single";
import type { MailRecord } from "../../api/goods";
import { MailVO } from "./MailVO";

/** The player's mailbox. */
export class MailProxy {
    static get instance(): MailProxy {
        return single(MailProxy);
    }

    private mails: MailVO[] = [];

    initilize(records: MailRecord[] | null | undefined): void {
        this.mails = (records ?? []).map(record => new MailVO(record));
    }

    remove(mail: MailVO): void {
        this.mails = this.mails.filter(one => one !== mail);
    }

    get list(): MailVO[] {
        return this.mails.filter(mail => !mail.isTimeout);
    }

    get canGet(): boolean {
        return this.list.length > 0;
    }
}
