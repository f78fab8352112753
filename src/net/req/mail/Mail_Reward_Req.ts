/*
 * Collects the rewards of one mail by its id. A mail without content brings an empty list, and so
 * does one that is already held.
 */
import { ParseUtils } from "../../../config/ParseUtils";
import type { RewardVO } from "../../../model/good/RewardVO";
import type { ReplyTo } from "../../api/Api";
import { isKnown } from "../../store/isKnown";
import { StoreProxy } from "../../store/StoreProxy";
import { TokenReq } from "../../TokenReq";

/** Takes what a mail brings. */
export class Mail_Reward_Req extends TokenReq<"mail_reward", [rewards: RewardVO[]]> {
    constructor() {
        super("mail_reward", true);
    }

    send(id: number): void {
        this.post(id);
    }

    override async decodeData({ content }: ReplyTo<"mail_reward">): Promise<void> {
        // Read before the await, because another `send` on this object may replace `source_data`
        // meanwhile.
        const id = String(this.source_data);
        const rewards = content ? ParseUtils.newGroupReward(content) : [];
        // Refused rewards leave the mail unheld.
        if (!(await isKnown(rewards))) return this.drop("refused");
        this.finish(StoreProxy.instance.store.hold("mail", id) ? rewards : []);
    }
}
