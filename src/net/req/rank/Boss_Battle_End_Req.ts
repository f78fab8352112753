import { TokenReq } from "../../TokenReq";

export class Boss_Battle_End_Req extends TokenReq {
    constructor() {
        super("boss_battle_end", true);
    }

    send(damage: number): void {
        this.post(damage);
    }
}
