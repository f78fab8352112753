import type { Nothing } from "./Api";

/** What a login sends; other channels have their own user id and token in place of name and password. */
export interface Credentials {
    channel: number;
    username: string;
    password: string;
}

export interface AccountRecord extends Credentials {
    /** 0 until the player has proved it. */
    age: number;
    uid: number;
    access_lv: number;
    /** Opens the account's saves; a page of the server's own site has it as a cookie too. */
    ticket?: string;
}

/** A login on another platform, for the server to check. */
interface ForeignLogin {
    token: string;
    uid: string;
}

export interface AccountApi {
    login: [Credentials, AccountRecord];
    login_third: [Credentials, AccountRecord];
    register: [Credentials, AccountRecord];
    login_uid: [uid: string, AccountRecord];
    /** JSON text of the status, 1 when the login is right, and of what "login_third" takes for it. */
    rz_check_login: [ForeignLogin, string];
    check_login_info: [ForeignLogin, { result: number | string; uid: string }];
    cert_submit: [{ idNum: string; name: string; uid: number | undefined; ticket?: string }, Nothing];
    update_cert: [{ age: number; uid: number | undefined }, Nothing];
    /** The client's version, and under "download" with a channel's id whether its client must be downloaded again. */
    getversion: [Nothing, { ver: number; [download: `download${number}`]: number }];
    /** Type 1 is a name, 2 a chat line. */
    check_sensitive: [{ type: number; str: string }, Nothing];
    rename: [nickname: string, Nothing];
}
