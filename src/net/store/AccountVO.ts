import { snum } from "../../core/snum";
import type { AccountRecord } from "../api/account";

/** The account that is logged in. */
export class AccountVO {
    readonly channel: number;
    /** 0 until the player has proved it. */
    readonly age: number;
    readonly username: string;
    readonly password: string;
    /** Shows the server that this page has logged in. */
    readonly ticket?: string;
    private readonly _uid: snum;
    private readonly _accessLv: snum;

    constructor(content: AccountRecord) {
        this.channel = content.channel;
        this.age = content.age;
        this.username = content.username;
        this.password = content.password;
        this.ticket = content.ticket;
        this._uid = new snum(Number(content.uid));
        this._accessLv = new snum(Number(content.access_lv));
    }

    get uid(): number {
        return this._uid.v;
    }
    get accessLv(): number {
        return this._accessLv.v;
    }
}
