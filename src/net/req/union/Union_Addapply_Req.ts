/*
 * Applies to a guild with a short summary of the player, then confirms it in a message before
 * TokenReq completes the reply. It builds on TokenReq directly, so the member checks of
 * UnionOperateReq do not run here.
 */
import { Lang } from "../../../config/Lang";
import { Ink } from "../../../engine/inks";
import { escapeText } from "../../../engine/markup";
import { HeroProxy } from "../../../model/hero/HeroProxy";
import { LordProxy } from "../../../model/lord/LordProxy";
import { Notice } from "../../../model/notify";
import { VipProxy } from "../../../model/pay/VipProxy";
import type { ReplyTo } from "../../api/Api";
import { NetText } from "../../NetText";
import { StoreProxy } from "../../store/StoreProxy";
import { TokenReq } from "../../TokenReq";

/** Asks a guild to take the player in; gives its name. */
export class Union_Addapply_Req extends TokenReq<"union_addapply", [name: string]> {
    constructor() {
        super("union_addapply", true);
    }

    send(unionID: number | string): void {
        const { nickname } = StoreProxy.instance.store;
        // UnionApplyData reads its first four fields in this same order: nickname, vip, level,
        // battlerate.
        const extra = [nickname, VipProxy.instance.level.v, LordProxy.instance.vo.level.v, HeroProxy.instance.brTen.v];
        this.post({ unionID: Number(unionID), extra });
    }

    override decodeData(reply: ReplyTo<"union_addapply">): void {
        // The name is escaped so that markup characters in it show as plain text.
        Notice.confirm(Lang.load(NetText.UNION_APPLIED, Ink.good, escapeText(reply.content)), null, null, false, "AUDIO_STAR");
        super.decodeData(reply);
    }
}
