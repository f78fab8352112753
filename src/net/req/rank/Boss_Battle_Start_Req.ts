import { TokenReq } from "../../TokenReq";

/** Gives 1 or more when the boss is dead already. */
export class Boss_Battle_Start_Req extends TokenReq<"boss_battle_start"> {
    constructor() {
        super("boss_battle_start", true);
    }

    send(): void {
        this.post("");
    }
}
