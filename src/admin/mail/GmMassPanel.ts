import { ask } from "../../net/ask";
import { Gm_Add_MassMail_Req } from "../../net/req/gm/Gm_Add_MassMail_Req";
import { EffectManager } from "../../ui/effects/EffectManager";
import { wholeOf } from "../readFields";
import { AGmMailPanel } from "./AGmMailPanel";
import { GmMassUI } from "./GmMassUI";

/** A single id of this length is taken for several ids without commas. */
const TOO_LONG = 6;

/** Mail to some players of a server. */
export class GmMassPanel extends AGmMailPanel {
    protected override readonly view = GmMassUI;
    private readonly request = new Gm_Add_MassMail_Req();

    constructor() {
        super("附件物品不存在，请检查！", "success");
    }

    protected override async post([sid, uids, title, content]: string[], append: string): Promise<unknown> {
        const list = uids.split(",").map(Number);
        if ((list.length === 1 && uids.length >= TOO_LONG) || !list.every(uid => Number.isSafeInteger(uid) && uid > 0)) {
            EffectManager.addPopText("用户ID格式错误，请检查！");
            return null;
        }
        return ask(this.request, wholeOf(sid), list, title, content, append);
    }
}
