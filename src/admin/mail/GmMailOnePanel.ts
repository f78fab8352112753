import { ask } from "../../net/ask";
import { Gm_add_PersonMail_Req } from "../../net/req/gm/Gm_add_PersonMail_Req";
import { wholeOf } from "../readFields";
import { AGmMailPanel } from "./AGmMailPanel";
import { GmMailOneUI } from "./GmMailOneUI";

/** Mail to one player. */
export class GmMailOnePanel extends AGmMailPanel {
    protected override readonly view = GmMailOneUI;
    private readonly request = new Gm_add_PersonMail_Req();

    constructor() {
        super("附件物品不存在，请检查！", "个人邮件发送成功！");
    }

    protected override post([sid, uid, title, content]: string[], append: string): Promise<unknown> {
        return ask(this.request, wholeOf(sid), wholeOf(uid), title, content, append);
    }
}
