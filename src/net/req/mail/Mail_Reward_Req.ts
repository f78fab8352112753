import { ParseUtils } from "../../../config/ParseUtils";
import type { RewardVO } from "../../../model/good/RewardVO";
import type { ReplyTo } from "../../api/Api";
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

    override decodeData({ content }: ReplyTo<"mail_reward">): void {
        const isNew = StoreProxy.instance.store.hold("mail", String(this.source_data));
        this.finish(content && isNew ? ParseUtils.newGroupReward(content) : []);
    }
}
