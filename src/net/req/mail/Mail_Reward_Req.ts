import { ParseUtils } from "../../../config/ParseUtils";
import type { RewardVO } from "../../../model/good/RewardVO";
import type { Reply } from "../../BaseReq";
import { TokenReq } from "../../TokenReq";

/** Takes what a mail brings. */
export class Mail_Reward_Req extends TokenReq<[rewards: RewardVO[]]> {
    constructor() {
        super("mail_reward", true);
    }

    send(id: number): void {
        this.post(id);
    }

    override decodeData({ content }: Reply<string>): void {
        this.finish(content ? ParseUtils.newGroupReward(content) : []);
    }
}
