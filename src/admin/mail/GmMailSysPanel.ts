import { ask } from "../../net/ask";
import { Gm_Add_SystemMail_Req } from "../../net/req/gm/Gm_Add_SystemMail_Req";
import { AGmMailPanel } from "./AGmMailPanel";
import { GmMailSysUI } from "./GmMailSysUI";

/** Mail to every player. */
export class GmMailSysPanel extends AGmMailPanel {
    protected override readonly view = GmMailSysUI;
    private readonly request = new Gm_Add_SystemMail_Req();

    constructor() {
        super("物品不存在或格式错误！", "系统邮件发送成功！");
    }

    protected override post([title, content]: string[], append: string): Promise<unknown> {
        return ask(this.request, title, content, append);
    }
}
