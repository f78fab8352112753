import { ParseUtils } from "../../../config/ParseUtils";
import type { RewardVO } from "../../../model/good/RewardVO";
import type { ReplyTo } from "../../api/Api";
import { StoreProxy } from "../../store/StoreProxy";
import { TokenReq } from "../../TokenReq";

/** Takes what a gift code brings. */
export class Exchange_Req extends TokenReq<"exchange", [rewards: RewardVO[]]> {
    constructor() {
        super("exchange", true);
    }

    send(code: string): void {
        this.post(code.trim());
    }

    override decodeData({ content }: ReplyTo<"exchange">): void {
        this.finish(StoreProxy.instance.store.hold("code", this.source_data.toUpperCase()) ? ParseUtils.newGroupReward(content) : []);
    }
}
