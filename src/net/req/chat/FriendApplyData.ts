import type { FriendApply } from "../../api/social";

/** Somebody who wants to be friends. */
export class FriendApplyData {
    readonly uid: number;
    readonly nickname: string;
    readonly level: number;
    readonly vip: number;
    /** When he asked, in seconds since 1970. */
    readonly time: number;

    constructor(text: string) {
        const { uid, nickname, level, vip, time }: FriendApply = JSON.parse(text);
        this.uid = uid;
        this.nickname = nickname;
        this.level = level;
        this.vip = vip;
        this.time = time;
    }
}
