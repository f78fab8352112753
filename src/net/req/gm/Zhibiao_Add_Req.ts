import { HttpLoader } from "../../HttpLoader";
import { TokenReq } from "../../TokenReq";

/** Reports what the player has reached; nobody waits for the answer. */
export class Zhibiao_Add_Req extends TokenReq<"gm_zhibiao_add"> {
    private readonly loader = new HttpLoader();

    constructor() {
        super("gm_zhibiao_add");
    }

    send(type: number, value: number): void {
        this.source_data = { type, value };
        void this.loader.send(this);
    }
}
