import { ParseUtils } from "../../../config/ParseUtils";
import type { RewardVO } from "../../../model/good/RewardVO";
import type { Reply } from "../../BaseReq";
import { TokenReq } from "../../TokenReq";

/** Takes what a gift code brings. */
export class Exchange_Req extends TokenReq<[rewards: RewardVO[]]> {
    constructor() {
        super("exchange", true);
    }

    send(code: string): void {
        this.post(code.trim());
    }

    override decodeData({ content }: Reply<string>): void {
        this.finish(ParseUtils.newGroupReward(content));
    }
}
