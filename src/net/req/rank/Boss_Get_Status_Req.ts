import { SerBossProxy } from "../../../model/boss/SerBossProxy";
import type { ReplyTo } from "../../api/Api";
import { TokenReq } from "../../TokenReq";

/** Asks for the hit points that the boss of all players has left. */
export class Boss_Get_Status_Req extends TokenReq<"boss_get_status", [hp: number]> {
    constructor() {
        super("boss_get_status", true);
    }

    send(): void {
        this.post("");
    }

    override decodeData(reply: ReplyTo<"boss_get_status">): void {
        SerBossProxy.instance.curHP.setv(reply.content);
        super.decodeData(reply);
    }
}
