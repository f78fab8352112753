import { single } from "../../../engine/single";
import type { MailRecord } from "../../api/goods";
import { MailVO } from "./MailVO";

/** The player's mailbox. */
export class MailProxy {
    static get instance(): MailProxy {
        return single(MailProxy);
    }

    private mails: MailVO[] = [];
    /** The highest id of a mail that has arrived. */
    latest = 0;

    initilize(records: MailRecord[] | null | undefined): void {
        this.mails = (records ?? []).map(record => new MailVO(record));
        this.latest = Math.max(0, ...this.mails.map(mail => mail.info.id));
    }

    /** Adds new mails before the others. Two replies may tell of the same ones, the second when they have been taken already. */
    receive(records: MailRecord[]): void {
        const fresh = records.filter(({ id }) => id > this.latest);
        if (!fresh.length) return;
        const older = this.mails;
        this.initilize(fresh);
        this.mails.push(...older);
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
