/*
 * Posts the new guild's name together with the player's nickname, which is read from the store at
 * sending.
 */
import { StoreProxy } from "../../store/StoreProxy";
import { TokenReq } from "../../TokenReq";

export class Union_Create_Req extends TokenReq<"union_create"> {
    constructor() {
        super("union_create", true);
    }

    send(unionname: string): void {
        this.post({ unionname, nickname: StoreProxy.instance.store.nickname });
    }
}
