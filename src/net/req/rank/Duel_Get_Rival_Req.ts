/*
 * Replaces the rivals in `DuelProxy` with those of the reply, sets the countdown's `cur` to 0 and
 * finishes without arguments, so the callback reads the new list from the proxy.
 */
import { Countdown } from "../../../config/ids/Countdown";
import { ArrayUtils } from "../../../core/utils/ArrayUtils";
import { DuelProxy } from "../../../model/duel/DuelProxy";
import { DuelRivalVO } from "../../../model/duel/DuelRivalVO";
import type { ReplyTo } from "../../api/Api";
import type { DuelExtra } from "../../api/arena";
import { TimeProxy } from "../../clock/TimeProxy";
import { TokenReq } from "../../TokenReq";
import { type RankData, readRanks } from "./RankData";

/** Deals new rivals for the duel. */
export class Duel_Get_Rival_Req extends TokenReq<"duel_get_rival", []> {
    override readonly waits = true;

    constructor() {
        super("duel_get_rival", true);
    }

    send(): void {
        this.post("");
    }

    override decodeData({ content }: ReplyTo<"duel_get_rival">): void {
        DuelProxy.instance.list = readRanks(content).map(newRival);
        // Nothing is reset when `getVO` finds no such countdown.
        TimeProxy.instance.getVO(Countdown.DUEL_RIVALS)?.cur.setv(0);
        this.finish();
    }
}

function newRival(entry: RankData): DuelRivalVO {
    // The extras are read by position, so this order must match `DuelExtra`; two slots between the
    // second team and the level are skipped.
    const [nickname, skin, stance, main, second, , , level] = entry.extras<DuelExtra>();
    const rival = new DuelRivalVO();
    // An entry's uid may be text or a number, so it is converted here.
    rival.uid = Number(entry.uid);
    rival.value.setv(entry.score);
    rival.nickname = nickname;
    rival.skinID = skin;
    rival.stance = ArrayUtils.stringToNumArr(stance);
    rival.loadTeam(main, rival.teamMain);
    rival.loadTeam(second, rival.teamFu);
    rival.level = Number(level);
    return rival;
}
