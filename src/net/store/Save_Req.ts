import { SaveMark } from "../../core/scene/SaveMark";
import type { Reply } from "../BaseReq";
import { TokenReq } from "../TokenReq";
import { StoreProxy } from "./StoreProxy";

/** Sends the whole save document. */
export class Save_Req extends TokenReq {
    constructor() {
        super("savestore", true);
    }

    send(retry = true): void {
        this.post(StoreProxy.instance.saveData, retry);
    }

    override decodeData(reply: Reply): void {
        SaveMark.instance.willSave = false;
        super.decodeData(reply);
    }
}
