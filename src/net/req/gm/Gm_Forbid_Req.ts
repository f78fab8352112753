/*
 * Posts the lock as 1 or 0 and remembers it until the reply, which picks the feedback by it:
 * locking uses `Ink.lack` and the error sound, unlocking `Ink.good` and the star sound.
 */
import { Ink } from "../../../engine/inks";
import { Notice } from "../../../model/notify";
import type { ReplyTo } from "../../api/Api";
import { TokenReq } from "../../TokenReq";

/** Locks or unlocks an account. */
export class Gm_Forbid_Req extends TokenReq<"gm_forbid"> {
    private lock = false;

    constructor() {
        super("gm_forbid");
    }

    send(uid: number, lock: boolean): void {
        this.lock = lock;
        this.post({ uid, lock: lock ? 1 : 0 });
    }

    override decodeData(reply: ReplyTo<"gm_forbid">): void {
        Notice.wordText("success", this.lock ? Ink.lack : Ink.good, 30);
        Notice.audio(this.lock ? "AUDIO_ERROR" : "AUDIO_STAR");
        super.decodeData(reply);
    }
}
