/*
 * Reports the player's strength and first hero's skin, then rebuilds the local guild state from
 * the reply. UnionProxy and LordProxy are updated before super.decodeData completes the request,
 * so callers see the new state. An empty reply means no guild: data becomes null and enterID 0.
 */
import { Good } from "../../../config/ids/Good";
import { Lang } from "../../../config/Lang";
import { GoodProxy } from "../../../model/good/GoodProxy";
import { HeroProxy } from "../../../model/hero/HeroProxy";
import { LordProxy } from "../../../model/lord/LordProxy";
import { Notice } from "../../../model/notify";
import { UnionData } from "../../../model/union/UnionData";
import { UnionProxy } from "../../../model/union/UnionProxy";
import type { ReplyTo } from "../../api/Api";
import type { UnionRecord } from "../../api/union";
import { NetText } from "../../NetText";
import { StoreProxy } from "../../store/StoreProxy";
import { TokenReq } from "../../TokenReq";

/** Fetches the player's guild; its founder pays when he first sees it. */
export class Union_Enter_Req extends TokenReq<"union_enter", [union: UnionRecord | null]> {
    override readonly waits = true;

    constructor() {
        super("union_enter", true);
    }

    send(): void {
        // With an empty sortList the skin is undefined, which JSON.stringify writes as "[null]".
        const skin = LordProxy.instance.vo.hero.sortList[0]?.skinID;
        this.post({ br: HeroProxy.instance.brTen.v, extra: JSON.stringify([skin]) });
    }

    override decodeData(reply: ReplyTo<"union_enter">): void {
        const union = UnionProxy.instance;
        // Must run before union.data is overwritten: the message is only for a player whose guild
        // was loaded until now.
        if (!reply.content && union.data) Notice.confirm(Lang.load(NetText.UNION_GONE));
        union.data = reply.content ? new UnionData(reply.content) : null;
        union.enterID = union.data?.unionID ?? 0;
        LordProxy.instance.setUnion(union.data !== null);
        // hold returns false for a guild already noted in this login, so a second reply that still
        // says unpaid does not charge again.
        if (reply.content?.unpaid && StoreProxy.instance.store.hold("guild", String(union.enterID)))
            GoodProxy.instance.useItem(Good.INGOT, UnionProxy.PRICE, true);
        super.decodeData(reply);
    }
}
