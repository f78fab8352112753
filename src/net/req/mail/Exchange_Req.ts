/*
 * Redeems a code and hands the parsed rewards to the callback. A code that is already held
 * finishes with an empty list, not with an error.
 */
import { ParseUtils } from "../../../config/ParseUtils";
import type { RewardVO } from "../../../model/good/RewardVO";
import type { ReplyTo } from "../../api/Api";
import { isKnown } from "../../store/isKnown";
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

    override async decodeData({ content }: ReplyTo<"exchange">): Promise<void> {
        // In upper case, so that "abc" and "ABC" are held as one code.
        const code = this.source_data.toUpperCase();
        const rewards = ParseUtils.newGroupReward(content);
        // Comes before `hold`, so a refused reward leaves the code unheld.
        if (!(await isKnown(rewards))) return this.drop("refused");
        this.finish(StoreProxy.instance.store.hold("code", code) ? rewards : []);
    }
}
