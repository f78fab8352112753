import { SaveMark } from "../../core/scene/SaveMark";
import type { ReplyTo } from "../api/Api";
import type { Beside, SaveProof } from "../api/store";
import { HttpProxy } from "../HttpProxy";
import { Session } from "../Session";
import { TokenReq } from "../TokenReq";
import { StoreProxy } from "./StoreProxy";

/** Sends the whole save document, and with it the grants that the server can mark as delivered. */
export class Save_Req extends TokenReq<"savestore"> {
    private proof: SaveProof = { no: 0, held: [] };

    constructor() {
        super("savestore", true);
    }

    send(retry = true): void {
        HttpProxy.instance.send(this.take(), retry);
    }

    /** Takes a snapshot of the current state. */
    take(): this {
        const { store, saveData } = StoreProxy.instance;
        this.proof = { no: ++store.saves, held: [...store.held] };
        this.source_data = saveData;
        return this;
    }

    protected override get beside(): Partial<Beside> {
        return { ...this.proof, known: Session.known() };
    }

    override decodeData(reply: ReplyTo<"savestore">): void {
        SaveMark.instance.willSave = false;
        super.decodeData(reply);
    }
}
