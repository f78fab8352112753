/*
 * Reports the damage of a boss battle as a bare number.
 */
import { TokenReq } from "../../TokenReq";

export class Boss_Battle_End_Req extends TokenReq<"boss_battle_end"> {
    constructor() {
        super("boss_battle_end", true);
    }

    send(damage: number): void {
        this.post(damage);
    }
}
